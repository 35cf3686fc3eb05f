/*
 * Asks the animator for the length of the animation and stores it on entry, so that later nodes
 * can use it as a duration.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Tells an animation's length without playing it.</summary>
public sealed class GetAnimationDurationTaskNode : UnitTaskNode
{
    public required AnimationTriggerSharedVariable Animation { get; init; }

    public required FloatSharedVariable DurationOutput { get; init; }

    protected override void OnEnter() => DurationOutput.Value = Actor.Animator.GetDuration(Require(Animation));
}
