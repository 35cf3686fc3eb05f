using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Skills.Combat.Throws;
using Skyline.Units;

namespace Skyline.Content.Enemies.Bosses.Morgen;

/// <summary>Morgen's flasks, and the pools that they leave.</summary>
public static class Flasks
{
    /// <summary>The radius of a pool.</summary>
    public const float Radius = 1.7f;

    public static Template<PoisonContainer> CreateTemplate(CharacterModel holder)
    {
        var (material, marker, pool) = (new Material("Flask"), new GroundMarker(), CreatePool());
        var glass = new MeshBuilder { Color = BossEffects.Poison }.Sphere(Vector3.Zero, new Vector3(0.17f));
        glass.Color = Color.White;
        MeshLods mesh = glass.Cylinder(new Vector3(0f, 0.14f, 0f), 0.18f, 0.045f, 0.06f).Build("Flask");
        return new Template<PoisonContainer>("Flask", Build) { Position = holder.Socket("RightPalm").Offset };

        SceneObject Build()
        {
            var flask = new SceneObject("Flask") { Layer = UnitUtils.ProjectileLayer };
            flask.Add(new MeshRenderer(mesh, material) { OutlineWidth = 0.012f });
            flask.Add(new Trail { Width = 0.2f, Lifetime = 0.35f, Glow = 0.4f, Colors = new Gradient((0f, BossEffects.Poison)) });
            flask.Add(new SphereCollider { Radius = 0.15f, IsTrigger = true });
            flask.Add(new ThrowMarker(flask.Add<ThrowController>(), marker.AddTo(flask, out _), Radius));
            flask.Add(new PoisonContainer { Field = pool, BreakSound = BossSounds.GlassBreak, SpawnEffect = BossEffects.Fog });
            return flask;
        }
    }

    private static Template<PoisonField> CreatePool()
    {
        var material = GroundMarker.CreateMaterial(BossEffects.Poison);
        MeshLods[] meshes = [GroundMarker.Ring(1f, 0.05f, alpha: 0.5f, Radius), GroundMarker.Ring(0.08f, 0.06f, alpha: 1f, Radius)];
        var bubbles = BossEffects.Cloud(0, 0.4f, BossEffects.Poison) with
        {
            Rate = 16f,
            Duration = 1f,
            IsLooping = true,
            Radius = Radius * 0.8f,
            VerticalSpread = 0.05f,
            Size = (0.25f, 0.55f),
            Gravity = -3f,
        };
        return new Template<PoisonField>("Poison pool", () =>
        {
            var pool = new SceneObject("Poison pool") { Layer = UnitUtils.ProjectileLayer };
            Array.ForEach(meshes, mesh => pool.Add(new MeshRenderer(mesh, material) { CastsShadow = false }));
            pool.Add(new ParticleEffect(bubbles));

            // A square that, with a body's own radius, stays about within the drawn circle.
            var side = (Radius - GroundMarker.BodyMargin) * 1.6f;
            pool.Add(new BoxCollider { Center = Maths.Up * 0.3f, Size = new Vector3(side, 0.6f, side), IsTrigger = true });
            pool.Add(new PhysicsBody { IsKinematic = true });
            pool.Add(new PoisonField());
            return pool;
        });
    }
}
