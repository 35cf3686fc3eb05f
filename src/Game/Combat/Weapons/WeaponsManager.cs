using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Combat.Weapons;

/// <inheritdoc cref="IWeaponsManager"/>
public sealed class WeaponsManager : UnitComponent, IWeaponsManager
{
    private readonly List<WeaponController> _lastDroppedWeaponsController = [];
    private readonly List<WeaponController> _equippedWeapons = [];
    private readonly List<WeaponController> _weaponsAround = [];

    public event Action<WeaponController, WeaponController?>? ReplaceWeapon;

    public event Action<WeaponController>? Dropped;

    public WeaponController? CurrentWeapon => _equippedWeapons.LastOrDefault();

    public WeaponController? LastDroppedWeapon => _lastDroppedWeaponsController.LastOrDefault();

    public IReadOnlyList<WeaponController> WeaponsAround => _weaponsAround;

    public bool IsEquipped => _equippedWeapons.Count > 0;

    public bool HasLastWeaponAround => LastDroppedWeapon is { } weapon && _weaponsAround.Contains(weapon);

    private IUnitAnimator? Animator => Unit.Animator;

    public void CleanDroppedWeapon()
    {
        foreach (var weapon in _lastDroppedWeaponsController)
        {
            weapon.Object.Destroy();
        }
    }

    public void EquipWeapon(WeaponPreset? weaponPreset)
    {
        if (weaponPreset is null || Animator is null)
        {
            return;
        }

        Unit.State.Attributes.TryApply(UnitAttributesUtility.EquippedWeapon);
        var previous = CurrentWeapon;
        var weapon = CreateWeapon(weaponPreset);
        SetUpAnimation(weapon, weaponPreset, startTriggers: true);
        RemoveSkills(previous?.Preset);
        AddSkills(weaponPreset);
        if (weapon is not null)
        {
            Unit.State.Attributes.TryApply([AttributeOf(weaponPreset), UnitAttributesUtility.EquippedWeapon]);
            ReplaceWeapon?.Invoke(weapon, previous);
        }
    }

    public void EquipWeapon(WeaponController? weapon)
    {
        if (weapon is null)
        {
            return;
        }

        _lastDroppedWeaponsController.Remove(weapon);
        EquipWeapon(weapon.Preset);
        weapon.Object.Destroy();
        ForgetGone();
    }

    public WeaponController? DropCurrentWeapon(bool destroy, Vector3 force, bool startTriggers)
    {
        if (CurrentWeapon is not { } weapon)
        {
            return null;
        }

        var preset = weapon.Preset!;
        Unit.State.Attributes.TryRemove([AttributeOf(preset), UnitAttributesUtility.EquippedWeapon]);
        _equippedWeapons.Remove(weapon);
        Animator?.SetWeaponType(WeaponEquipType.Hands, startTriggers);
        if (preset.UseWeaponSettings)
        {
            InitCurrentWeaponSettings();
        }

        AddSkills(CurrentWeapon?.Preset);
        RemoveSkills(preset);
        Dropped?.Invoke(weapon);
        if (destroy)
        {
            weapon.Object.Destroy();
            return null;
        }

        weapon.Object.Layer = UnitUtils.DefaultLayer;
        weapon.IsEquipped = false;
        weapon.RigidBody.AddImpulse(force);
        _lastDroppedWeaponsController.Add(weapon);
        return weapon;
    }

    public SceneObject? InstanceEmptyPrefabInHand(SceneObject parent, ITemplate template) => Runtime.Scenes.Add(template.Build(), parent);

    public void DestroyObject(SceneObject sceneObject) => sceneObject.Destroy();

    public void SetWeaponsVisibility(bool state)
    {
        foreach (var weapon in _equippedWeapons)
        {
            weapon.Object.IsActive = state;
        }
    }

    protected override void OnEnabled() => InitCurrentWeaponSettings();

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<WeaponController>() is { } weapon && !_weaponsAround.Contains(weapon))
        {
            _weaponsAround.Add(weapon);
        }

        ForgetGone();
    }

    protected override void OnTriggerExited(Collider other)
    {
        _weaponsAround.RemoveAll(weapon => weapon.Object == other.Object);
        ForgetGone();
    }

    private static UnitAttribute AttributeOf(WeaponPreset preset) =>
        preset.WeaponType == WeaponType.Range ? UnitAttributesUtility.EquippedRangeWeapon : UnitAttributesUtility.EquippedMeleeWeapon;

    private void ForgetGone() => _weaponsAround.RemoveAll(static weapon => !weapon.IsAlive);

    private WeaponController? CreateWeapon(WeaponPreset preset)
    {
        if (UnitPresetUtility.AttachWeapon(preset, Animator!, Unit.Body.Transform!.LocalScale.Y) is not { } weapon)
        {
            return null;
        }

        weapon.Object.Layer = UnitUtils.WeaponLayer;
        _equippedWeapons.Add(weapon);
        return weapon;
    }

    private void SetUpAnimation(WeaponController? weapon, WeaponPreset? preset, bool startTriggers)
    {
        if (weapon is null || preset is null)
        {
            Animator!.SetWeaponType(WeaponEquipType.Hands, startTriggers);
            return;
        }

        weapon.SetPreset(preset);
        weapon.IsEquipped = true;
        var isBusy = Unit.CombatManager.ActiveSkills?.RunningSkill is { Family: not SkillFamilies.Interaction };
        if (isBusy || !preset.UseWeaponSettings)
        {
            return;
        }

        Animator!.SetStyles(preset.SettingsForUnit.RelaxStyle, false);
        Animator.SetStyles(preset.SettingsForUnit.BattleStyle, startTriggers);
        Animator.SetWeaponType(preset.EquipType, startTriggers);
    }

    private void InitCurrentWeaponSettings()
    {
        if (Animator is null)
        {
            return;
        }

        if (CurrentWeapon is { } weapon)
        {
            SetUpAnimation(weapon, weapon.Preset, startTriggers: false);
        }
        else if (Unit.Stats.Preset is { } preset)
        {
            Animator.SetStyles(preset.RelaxStyle, false);
            Animator.SetStyles(preset.BattleStyle, true);
        }
    }

    private void AddSkills(WeaponPreset? preset)
    {
        if (preset is { UseWeaponSettings: true })
        {
            preset.SettingsForUnit.PassiveSkills.ForEach(Unit.CombatManager.PassiveSkills.Add);
            preset.SettingsForUnit.CounterReactions?.CounterReactions.ForEach(Unit.CombatManager.CounterReactions.Add);
        }
    }

    private void RemoveSkills(WeaponPreset? preset)
    {
        if (preset is { UseWeaponSettings: true })
        {
            preset.SettingsForUnit.PassiveSkills.ForEach(Unit.CombatManager.PassiveSkills.Remove);
            preset.SettingsForUnit.CounterReactions?.CounterReactions.ForEach(Unit.CombatManager.CounterReactions.Remove);
        }
    }
}
