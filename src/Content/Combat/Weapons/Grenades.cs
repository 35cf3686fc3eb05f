using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Skills.Combat.Throws;
using Skyline.Units;

namespace Skyline.Content.Combat.Weapons;

/// <summary>The thrown grenade.</summary>
public static class Grenades
{
    /// <summary>The radius of the explosion, in metres.</summary>
    public const float Blast = 2f;

    public static Template<GrenadeContainer> CreateTemplate(CharacterModel holder)
    {
        var palm = holder.Socket("RightPalm").Offset;
        var (material, marker) = (new Material("Grenade"), new GroundMarker());
        MeshLods mesh = new MeshBuilder { Color = Color.Hex(0xE0442E) }
            .Sphere(Vector3.Zero, new Vector3(0.15f))
            .Cylinder(new Vector3(0f, 0.12f, 0f), 0.1f, 0.05f, 0.05f)
            .Build("Grenade");

        return new Template<GrenadeContainer>("Grenade", Build) { Position = palm };

        SceneObject Build()
        {
            var grenade = new SceneObject("Grenade") { Layer = UnitUtils.ProjectileLayer };
            grenade.Add(new MeshRenderer(mesh, material) { OutlineWidth = 0.012f });
            grenade.Add(new Trail
            {
                Width = 0.16f, Lifetime = 0.35f, Glow = 0.4f, Colors = new Gradient((0f, Color.Hex(0xFFD23A)), (1f, Color.Hex(0xFF5A2E))),
            });
            grenade.Add(new SphereCollider { Radius = 0.15f, IsTrigger = true });
            grenade.Add(new ThrowMarker(grenade.Add<ThrowController>(), marker.AddTo(grenade, out _), Blast + GroundMarker.BodyMargin));
            grenade.Add(new GrenadeContainer
            {
                TriggerLayers = LayerMask.Of(UnitUtils.EnvironmentLayer, UnitUtils.StageLayer),
                BreakSound = WeaponSounds.Explosion,
                SpawnEffect = EffectTags.Explosion,
            });
            return grenade;
        }
    }
}
