namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Starts a chain beside the walk, which goes on at once.</summary>
public sealed class ParallelTaskStarterTaskNode : TwoSideSkillNode
{
    public const string ParallelPortName = "parallel";

    protected override void OnEnter()
    {
        if (GetOutputNode(ParallelPortName) is { } first)
        {
            Context.StartParallelTask(first);
        }
    }
}
