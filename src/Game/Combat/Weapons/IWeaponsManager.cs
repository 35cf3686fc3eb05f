using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Combat.Weapons;

/// <summary>The weapons in a unit's hands.</summary>
public interface IWeaponsManager
{
    /// <summary>Raised with the new and the previous weapon.</summary>
    event Action<WeaponController, WeaponController?>? ReplaceWeapon;

    event Action<WeaponController>? Dropped;

    WeaponController? CurrentWeapon { get; }

    WeaponController? LastDroppedWeapon { get; }

    /// <summary>Dropped weapons within reach.</summary>
    IReadOnlyList<WeaponController> WeaponsAround { get; }

    bool IsEquipped { get; }

    void CleanDroppedWeapon();

    void EquipWeapon(WeaponPreset? weaponPreset);

    void EquipWeapon(WeaponController? weapon);

    WeaponController? DropCurrentWeapon(bool destroy, Vector3 force, bool startTriggers);

    SceneObject? InstanceEmptyPrefabInHand(SceneObject parent, ITemplate template);

    void DestroyObject(SceneObject sceneObject);

    void SetWeaponsVisibility(bool state);
}
