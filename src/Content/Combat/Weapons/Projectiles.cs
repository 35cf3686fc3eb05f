using System.Numerics;
using Skyline.Combat.Projectiles;
using Skyline.Content.Characters;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Combat.Weapons;

/// <summary>The pooled projectiles and their landing marker.</summary>
public static class Projectiles
{
    public const string Bullet = "Bullet";

    /// <summary>A slow, glowing rivet.</summary>
    public const string Bolt = "Bolt";

    public const string Rocket = "Rocket";

    /// <summary>The radius of a rocket's explosion, in metres.</summary>
    public const float RocketBlast = 2.2f;

    public static PoolableElementContainer[] CreatePools()
    {
        var (rocket, marker) = (new ItemModels()["Rocket"], new GroundMarker());
        return
        [
            Pool(Bullet, defaultLifetime: 1f, () => Tracer(Color.Hex(0xFFD23A), width: 0.09f, seconds: 0.07f)),
            Pool(Bolt, defaultLifetime: 1.6f, () => Tracer(Color.Hex(0xFF7A2E), width: 0.24f, seconds: 0.14f)),
            Pool(Rocket, defaultLifetime: 6f, () => WithSmoke(rocket)),
            new(LandingIndicator.PoolKey, new Template<LandingIndicator>(LandingIndicator.PoolKey, () => BuildIndicator(marker))),
        ];
    }

    /// <param name="defaultLifetime">Seconds until it vanishes, unless the skill that launches it gives it a lifetime of its own.</param>
    public static PoolableElementContainer Pool(string key, float defaultLifetime, Func<SceneObject> buildModel, float radius = 0.12f) =>
        new(key, new Template<Projectile>(key, () =>
        {
            var projectile = new SceneObject(key) { Layer = UnitUtils.ProjectileLayer };
            buildModel().SetParent(projectile, keepWorld: false);
            projectile.Add(new SphereCollider { Radius = radius, IsTrigger = true });
            projectile.Add(new Projectile { HideTime = defaultLifetime });
            return projectile;
        }));

    private static SceneObject Tracer(Color color, float width, float seconds)
    {
        var tracer = new SceneObject("Tracer");
        tracer.Add(new Trail { Width = width, Lifetime = seconds, Glow = 0.5f, Colors = new Gradient((0f, Color.White), (0.4f, color)) });
        return tracer;
    }

    private static SceneObject WithSmoke(ItemModel rocket)
    {
        var model = rocket.Instantiate();
        model.LocalScale = new Vector3(2.6f);
        var exhaust = new SceneObject("Exhaust", model) { LocalPosition = new Vector3(0f, 0f, -0.2f), LocalScale = new Vector3(1f / 2.6f) };
        exhaust.Add(new ParticleEffect(DustParticles.Cloud(0, 0.5f) with { Rate = 45f, Duration = 1f, IsLooping = true }));
        Tracer(Color.Hex(0xFF7A2E), width: 0.22f, seconds: 0.1f).SetParent(exhaust, keepWorld: false);
        return model;
    }

    private static SceneObject BuildIndicator(GroundMarker marker)
    {
        var indicator = new SceneObject(LandingIndicator.PoolKey);
        var shadow = marker.AddTo(indicator, out _);
        shadow.LocalScale = new Vector3(RocketBlast + GroundMarker.BodyMargin, 1f, RocketBlast + GroundMarker.BodyMargin);
        indicator.Add(new LandingIndicator { AutoHide = false, Shadow = shadow });
        return indicator;
    }
}
