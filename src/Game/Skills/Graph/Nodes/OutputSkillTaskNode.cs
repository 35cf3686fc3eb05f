namespace Skyline.Skills.Graph.Nodes;

/// <summary>A node with the exits "next" and "interrupt". An exit that has led somewhere once stays bound.</summary>
public abstract class OutputSkillTaskNode : BaseSkillTaskNode
{
    public override ISkillTaskNode? Next => field ??= GetOutputNode(NextPortName);

    public override ISkillTaskNode? Interrupted => field ??= GetOutputNode(InterruptPortName);
}
