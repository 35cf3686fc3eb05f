/*
 * Copies the flag to the body on entry; this node does not restore the earlier setting afterwards.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Switches a unit's gravity.</summary>
public sealed class SetUnitGravityTaskNode : UnitTaskNode
{
    public required BoolSharedVariable IsEnable { get; init; }

    protected override void OnEnter() => Actor.Body.Gravity = IsEnable.Value;
}
