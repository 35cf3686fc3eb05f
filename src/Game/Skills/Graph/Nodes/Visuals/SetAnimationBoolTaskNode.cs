/*
 * Passes name and value to the unit's animator on entry; this node does not set the flag back
 * afterwards.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Sets a flag of the animator.</summary>
public sealed class SetAnimationBoolTaskNode : UnitTaskNode
{
    public required StringSharedVariable Parameter { get; init; }

    public required BoolSharedVariable Value { get; init; }

    protected override void OnEnter() => Actor.Animator.SetAnimatorBool(Require(Parameter), Value.Value);
}
