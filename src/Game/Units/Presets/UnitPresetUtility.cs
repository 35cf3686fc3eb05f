using Skyline.Combat.Weapons;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;

namespace Skyline.Units.Presets;

/// <summary>Puts together what a preset describes.</summary>
public static class UnitPresetUtility
{
    /// <summary>A unit's model with its weapons, without any gameplay.</summary>
    public static SceneObject Spawn(UnitPreset preset)
    {
        var model = Runtime.Current.Scenes.Instantiate(preset.Skin.Template);
        if (preset.Skin.SkinIndex >= 0)
        {
            model.SelectSkin(preset.Skin.SkinIndex);
        }

        var root = model.SkinTransform!;
        preset.Weapons.ForEach(weapon => AttachWeapon(weapon, model, root.LocalScale.Y));
        return root;
    }

    /// <summary>Puts a new weapon into a model's hand; null if the preset has no model for that hand.</summary>
    public static WeaponController? AttachWeapon(WeaponPreset preset, IUnitAnimator model, float scale)
    {
        var (template, bone) = preset.EquipType switch
        {
            var type when type.HasFlag(WeaponEquipType.TwoHanded) =>
                (preset.WeaponTwoHanded, Hand(preset.RightHandBone, HumanBone.RightHand)),
            var type when type.HasFlag(WeaponEquipType.Left) => (preset.WeaponLeftHand, Hand(preset.LeftHandBone, HumanBone.LeftHand)),
            var type when type.HasFlag(WeaponEquipType.Right) => (preset.WeaponRightHand, Hand(preset.RightHandBone, HumanBone.RightHand)),
            _ => default,
        };
        if (template is null || bone is null)
        {
            return null;
        }

        var weapon = Runtime.Current.Scenes.Instantiate(template);
        weapon.Object.LocalScale *= scale;
        weapon.Object.SetParent(bone);
        weapon.Object.LocalPosition = template.Position;
        weapon.Object.LocalRotation = template.Rotation;
        return weapon;

        SceneObject? Hand(string name, HumanBone hand) => name.Length > 0 ? model.GetBone(name) : model.GetBone(hand);
    }
}
