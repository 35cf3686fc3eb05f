/*
 * On entry, hands the stop to the skill context, which also starts the parallel chains.
 */
namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Stops all parallel chains.</summary>
public sealed class StopParallelTaskNode : TwoSideSkillNode
{
    protected override void OnEnter() => Context.StopParallelTasks();
}
