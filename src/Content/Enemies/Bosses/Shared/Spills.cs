using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Skills.Combat.Throws;
using Skyline.Units;

namespace Skyline.Content.Enemies.Bosses.Shared;

/// <summary>What bosses throw to make the ground harmful, and the pools that it leaves.</summary>
public static class Spills
{
    /// <summary>The radius of a pool.</summary>
    public const float Radius = 1.7f;

    /// <param name="name">What is thrown.</param>
    /// <param name="holder">Whose hand holds it.</param>
    /// <param name="mesh">Its shape.</param>
    /// <param name="color">The pool's colour.</param>
    /// <param name="breakSound">Played where it lands.</param>
    /// <param name="effect">Shown where it lands.</param>
    public static Template<PoisonContainer> CreateTemplate(
        string name, CharacterModel holder, MeshLods mesh, Color color, SoundDefinition breakSound, string effect)
    {
        var (material, marker, pool) = (new Material(name), new GroundMarker(), CreatePool(color));
        return new Template<PoisonContainer>(name, Build) { Position = holder.Socket("RightPalm").Offset };

        SceneObject Build()
        {
            var thrown = new SceneObject(name) { Layer = UnitUtils.ProjectileLayer };
            thrown.Add(new MeshRenderer(mesh, material) { OutlineWidth = 0.012f });
            thrown.Add(new Trail { Width = 0.2f, Lifetime = 0.35f, Glow = 0.4f, Colors = new Gradient((0f, color)) });
            thrown.Add(new SphereCollider { Radius = 0.15f, IsTrigger = true });
            thrown.Add(new ThrowMarker(thrown.Add<ThrowController>(), marker.AddTo(thrown, out _), Radius));
            thrown.Add(new PoisonContainer { Field = pool, BreakSound = breakSound, SpawnEffect = effect });
            return thrown;
        }
    }

    private static Template<PoisonField> CreatePool(Color color)
    {
        var material = GroundMarker.CreateMaterial(color);
        MeshLods[] meshes = [GroundMarker.Ring(1f, 0.05f, alpha: 0.5f, Radius), GroundMarker.Ring(0.08f, 0.06f, alpha: 1f, Radius)];
        var bubbles = BossEffects.Cloud(0, 0.4f, color) with
        {
            Rate = 16f,
            Duration = 1f,
            IsLooping = true,
            Radius = Radius * 0.8f,
            VerticalSpread = 0.05f,
            Size = (0.25f, 0.55f),
            Gravity = -3f,
        };
        return new Template<PoisonField>("Pool", () =>
        {
            var pool = new SceneObject("Pool") { Layer = UnitUtils.ProjectileLayer };
            pool.Add(new ParticleEffect(bubbles));

            // Not the harm: a flask that breaks in the air reaches whoever hovers there.
            var rings = new SceneObject("Rings", pool).Add(new OnGround()).Object;
            Array.ForEach(meshes, mesh => rings.Add(new MeshRenderer(mesh, material) { CastsShadow = false }));

            // A square that, with a body's own radius, stays about within the drawn circle.
            var side = (Radius - GroundMarker.BodyMargin) * 1.6f;
            pool.Add(new BoxCollider { Center = Maths.Up * 0.3f, Size = new Vector3(side, 0.6f, side), IsTrigger = true });
            pool.Add(new PhysicsBody { IsKinematic = true });
            pool.Add(new PoisonField { FadeDuration = 0.25f });
            return pool;
        });
    }
}
