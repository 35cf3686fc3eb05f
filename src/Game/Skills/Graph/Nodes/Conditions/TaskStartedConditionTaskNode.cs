namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True while the first node of its true branch is running.</summary>
public sealed class TaskStartedConditionTaskNode : ConditionTaskNode
{
    protected override bool ConditionResult => TrueNode is { IsRunning: true };

    protected override bool IsAvailableToStart => Next is not null;
}
