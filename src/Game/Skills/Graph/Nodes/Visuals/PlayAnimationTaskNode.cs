using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Starts an animation and tells its length; it does not wait.</summary>
public sealed class PlayAnimationTaskNode : UnitTaskNode
{
    public required AnimationTriggerSharedVariable Animation { get; init; }

    public FloatSharedVariable Duration { get; init; } = new();

    protected override void OnEnter() => Duration.Value = Actor.Animator.SetTrigger(Require(Animation));
}
