/*
 * Equips first and then reads CurrentWeapon back, so EquipedWeapon holds what the unit reports as
 * its weapon, not the preset that was asked for.
 */
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.UnitChanges;

/// <summary>Gives a unit a new weapon.</summary>
public sealed class EquipWeaponTaskNode : UnitTaskNode
{
    public required WeaponPresetSharedVariable WeaponToEquip { get; init; }

    public WeaponSharedVariable EquipedWeapon { get; init; } = new();

    protected override void OnEnter()
    {
        Actor.Weapons.EquipWeapon(WeaponToEquip.Value);
        EquipedWeapon.Value = Actor.Weapons.CurrentWeapon;
    }
}
