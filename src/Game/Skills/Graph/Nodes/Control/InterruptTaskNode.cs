namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Marks another node as interrupted, if it is running.</summary>
public sealed class InterruptTaskNode : TwoSideSkillNode
{
    public required ISkillTaskNode? NextTask { get => GetOutputNode("task"); init => Connect("task", value!); }

    protected override void OnEnter() => NextTask?.Interrupt();
}
