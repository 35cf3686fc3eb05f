using System.Numerics;
using Skyline.Combat.Weapons;
using Skyline.Content.Characters;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Combat.Weapons;

/// <summary>Weapons of the street enemies. All are melee for now.</summary>
public sealed class StreetWeapons
{
    /// <summary>Oversized, so that a weapon is recognisable from across the street.</summary>
    private const float Size = 1.7f;

    private const float FindingRadius = 1f;

    private readonly ItemModels _props = new();

    /// <summary>Tilted forward, so that a swing lands with the tip.</summary>
    public WeaponPreset Baton(CharacterModel holder) =>
        Make("Baton", holder, lean: 45f, new Vector3(0f, 0.21f, 0f), new Vector3(0.04f, 0.6f, 0.04f));

    public WeaponPreset Pistol(CharacterModel holder) =>
        Make("Pistol", holder, lean: 0f, new Vector3(0f, 0f, 0.07f), new Vector3(0.03f, 0.14f, 0.23f));

    private WeaponPreset Make(string name, CharacterModel holder, float lean, Vector3 center, Vector3 extent)
    {
        var (look, palm) = (_props[name], holder.Socket("RightPalm"));
        return new WeaponPreset(name)
        {
            WeaponRightHand = new Template<WeaponController>(name, Build)
            {
                Position = palm.Offset,
                Rotation = palm.Rotation * Maths.Euler(lean, 0f, 0f),
            },
        };

        SceneObject Build()
        {
            var weapon = look.Instantiate();
            weapon.LocalScale = new Vector3(Size);
            weapon.Add(new BoxCollider { Center = center, Size = extent });
            weapon.Add(new SphereCollider { Radius = FindingRadius / Size, IsTrigger = true });
            weapon.Add(new PhysicsBody { IsKinematic = true });
            weapon.Add<MeleeWeapon>();
            return weapon;
        }
    }
}
