using System.Numerics;
using Skyline.Combat.Weapons;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Content.Combat.Weapons;

/// <summary>Weapon presets, each fitted to the hand of the model that holds it.</summary>
public sealed class Armory
{
    /// <summary>Oversized, so that a weapon is recognisable from across the street.</summary>
    public const float Size = 1.7f;

    public const float RapierTilt = 72f;

    private const float PickUpRadius = 2.4f;

    private static readonly Color LaserColor = Color.Hex(0xFF2A1E);

    private readonly ItemModels _items = new();
    private readonly Texture _beam = CreateBeam();

    /// <summary>Tilted forward, so that a swing lands with the tip.</summary>
    public WeaponPreset Baton(CharacterModel holder) => new("Baton")
    {
        UseWeaponSettings = true,
        SettingsForUnit = new() { IdleDefault = CommonAnimations.GuardIdle, IdleSpecial = CommonAnimations.GuardIdle },
        WeaponRightHand = InHand(
            "Baton", holder, tilt: 45f, new Vector3(0f, 0.21f, 0f), new Vector3(0.06f, 0.6f, 0.06f), _ => new MeleeWeapon()),
    };

    public WeaponPreset Rapier(CharacterModel holder) => new("Rapier")
    {
        WeaponRightHand = InHand(
            "Rapier", holder, RapierTilt, new Vector3(0f, 0.33f, 0f), new Vector3(0.06f, 0.8f, 0.06f), _ => new MeleeWeapon()),
    };

    public WeaponPreset Pistol(CharacterModel holder) =>
        Gun("Pistol", holder, muzzle: new Vector3(0f, 0.05f, 0.19f), EffectTags.PistolFlash, WeaponSounds.PistolShot);

    public WeaponPreset Rifle(CharacterModel holder) =>
        Gun("Rifle", holder, muzzle: new Vector3(0f, 0.06f, 0.59f), EffectTags.RifleFlash, WeaponSounds.RifleShot, size: 1.35f);

    public WeaponPreset Launcher(CharacterModel holder) =>
        Gun("Launcher", holder, muzzle: new Vector3(0f, 0.105f, 0.52f), EffectTags.RifleFlash, WeaponSounds.RocketLaunch, size: 1.35f);

    /// <summary>
    /// White between black edges. People who can't tell red from green see those on a lawn, and the red between them in the dark.
    /// </summary>
    private static Texture CreateBeam()
    {
        const int width = 32;
        var texture = new Texture("Laser", 1, width);
        for (var y = 0; y < width; y++)
        {
            var across = (y + 0.5f) / width * 2f - 1f;
            texture[0, y] = MathF.Abs(across) > 0.7f ? Color.Black : Color.White;
        }

        return texture;
    }

    private GunWeapon AddBarrel(SceneObject weapon, Vector3 position)
    {
        var muzzle = new SceneObject("Muzzle", weapon) { LocalPosition = position };
        var beam = muzzle.Add(new Line { Width = 0.1f, Colors = new Gradient((0f, LaserColor)), Texture = _beam });
        return new GunWeapon { ProjectilePosition = muzzle, MuzzleFlash = muzzle, Laser = muzzle.Add(new WeaponLaser { Laser = beam }) };
    }

    private WeaponPreset Gun(
        string name, CharacterModel holder, Vector3 muzzle, string flash, SoundKey sound, float size = Size) => new(name)
        {
            WeaponType = WeaponType.Range,
            WeaponRightHand = InHand(
                name, holder, tilt: 0f, muzzle / 2f, new Vector3(0.06f, 0.14f, muzzle.Z), weapon => AddBarrel(weapon, muzzle), size),
            LaserMaxDistance = 30f,
            MuzzleFlashName = flash,
            ShootSound = sound,
        };

    private Template<WeaponController> InHand(
        string name, CharacterModel holder, float tilt, Vector3 center, Vector3 extent,
        Func<SceneObject, WeaponController> createController, float size = Size)
    {
        var (item, palm) = (_items[name], holder.Socket("RightPalm"));
        return new Template<WeaponController>(name, Build) { Position = palm.Offset, Rotation = palm.Rotation * Maths.Euler(tilt, 0f, 0f) };

        SceneObject Build()
        {
            var weapon = item.Instantiate();
            weapon.LocalScale = new Vector3(size);
            weapon.Add(new BoxCollider { Center = center, Size = extent });
            weapon.Add(new SphereCollider { Radius = PickUpRadius / size, IsTrigger = true });
            weapon.Add(new PhysicsBody { IsKinematic = true });
            weapon.Add(createController(weapon));
            return weapon;
        }
    }
}
