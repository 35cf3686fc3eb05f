using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Switches a unit's collisions off, or on again.</summary>
public sealed class SetUnitIsTriggerTaskNode : UnitTaskNode
{
    public required BoolSharedVariable IsTrigger { get; init; }

    protected override void OnEnter() => Actor.Body.IsTrigger = IsTrigger.Value;
}
