using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.UnitChanges;

/// <summary>Drops a unit's weapon with an impulse, or destroys it.</summary>
public sealed class DropWeaponTaskNode : UnitTaskNode
{
    public BoolSharedVariable Destroy { get; init; } = new();

    public Vector3SharedVariable DropDirection { get; init; } = new();

    protected override void OnEnter() => Actor.Weapons.DropCurrentWeapon(Destroy.Value, DropDirection.Value, startTriggers: true);
}
