/*
 * Asks for the shake through the unit's animator, so a unit is needed even though the camera
 * moves.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Shakes the camera.</summary>
public sealed class ShakeCameraTaskNode : UnitTaskNode
{
    public required FloatSharedVariable ShakeFactor { get; init; }

    protected override void OnEnter() => Actor.Animator.CamShake(ShakeFactor);
}
