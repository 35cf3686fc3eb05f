/*
 * Branches on whether the node at the port "task" is between its Enter and Exit.
 */
namespace Skyline.Skills.Graph.Nodes.Conditions;

/// <summary>True while another node is running.</summary>
public sealed class TaskRunningConditionTaskNode : ConditionTaskNode
{
    public required ISkillTaskNode? Task { get => GetOutputNode("task"); init => Connect("task", value!); }

    /// <summary>
    /// A port that leads to no node gives false.
    /// </summary>
    protected override bool ConditionResult => Task is { IsRunning: true };

    protected override bool IsAvailableToStart => Next is not null;
}
