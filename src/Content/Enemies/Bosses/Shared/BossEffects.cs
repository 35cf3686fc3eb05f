using System.Numerics;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Enemies.Bosses.Shared;

/// <summary>The pooled effects and projectiles of the bosses. Effects are placed at the boss's feet.</summary>
public static class BossEffects
{
    public const string Opening = "bossOpening";
    public const string Rally = "bossRally";
    public const string BurstWarning = "burstWarning";
    public const string StormWarning = "stormWarning";
    public const string Papers = "papersEffect";
    public const string Fog = "fogEffect";
    public const string Embers = "embersEffect";
    public const string Steam = "steamEffect";
    public const string Swell = "hornSwellEffect";
    public const string Boom = "hornBoomEffect";
    public const string Storm = "hornStormEffect";
    public const string Glint = "glintEffect";
    public const string Feathers = "feathersEffect";
    public const string RubbleWave = "RubbleWave";
    public const string SoundWave = "SoundWave";
    public const string Coal = "Coal";

    public const float BurstRadius = 3.1f;
    public const float StormRadius = 6f;

    /// <summary>How long each warning lies on the ground; the clips hit when it goes.</summary>
    public const float BurstDelay = 0.9f;

    /// <inheritdoc cref="BurstDelay"/>
    public const float StormDelay = 1.5f;

    private const float WaveRadius = 0.5f;

    public static readonly Color Poison = Color.Hex(0xD04CF0);
    public static readonly Color Fire = Color.Hex(0xFF5A1E);

    private static readonly Color Gold = Color.Hex(0xFFD23A);
    private static readonly Color Magenta = Color.Hex(0xFF4AA0);
    private static readonly Color Sky = Color.Hex(0x9FD8FF);
    private static readonly Color Crimson = Color.Hex(0xC01E44);
    private static readonly Color Rubble = Color.Hex(0x7A7270);

    public static PoolableElementContainer[] CreatePools()
    {
        var marker = new GroundMarker();
        return
        [
            Warning(BurstWarning, marker, BurstRadius, BurstDelay),
            Warning(StormWarning, marker, StormRadius, StormDelay),
            Effect(Opening, (0.05f, Ring(4f, 0.6f, Gold) with { Burst = 1, Rate = 2f, Duration = 1.3f }), (2.1f, Stars())),
            Effect(Rally, (0f, Ring(12f, 0.5f, Fire)), (0f, DustParticles.GroundRing(24, 12f)), (1.3f, Rays(26, 16f, Fire))),
            Effect(Papers, (0f, Ring(7f, 0.3f, Color.White)), (1.2f, Flutter(34, Color.White, 0.34f))),

            // Low and thin: whoever stands in it still sees what hits him.
            Effect(Fog, (0.3f, Cloud(15, 7f, Poison.WithAlpha(0.5f)) with { VerticalSpread = 0.12f, Gravity = 0f })),
            Effect(
                Embers,
                (1.4f, Gathering(Fire)), (2.5f, Cloud(0, 1.5f, Fire) with { Rate = 30f, Duration = 0.6f, Gravity = -14f, IsLit = false })),
            Effect(
                Steam,
                (0f, Ring(7f, 0.3f, Fire)), (0f, Cloud(30, 13f, Color.White) with { VerticalSpread = 0.25f, StaysAboveOrigin = true })),
            Effect(Swell, (1.8f, Gathering(Magenta))),
            Effect(Boom, (0f, Ring(7.5f, 0.35f, Magenta)), (0.7f, Ring(6.5f, 0.4f, Sky)), (1.4f, Ring(5f, 0.45f, Magenta))),
            Effect(
                Storm,
                (0f, Ring(StormRadius * 2.3f, 0.35f, Sky)), (1.5f, Halo(7f, Sky) with { Lifetime = (0.2f, 0.2f) }), (3f, Bolts())),
            Effect(Glint, (2.3f, Halo(1.5f, Color.White) with { Shape = EffectShape.Spark, Lifetime = (0.35f, 0.35f), Spin = 240f })),
            Effect(Feathers, (0.9f, Cloud(4, 3f, Color.Hex(0x8A1C38))), (1.2f, Flutter(52, Crimson, 0.28f))),
            Projectiles.Pool(RubbleWave, defaultLifetime: 2f, static () => Wake(
                DustParticles.Cloud(0, 1.5f) with { Rate = 40f, Size = (0.7f, 1.2f), StaysAboveOrigin = true },
                ImpactParticles.Chips(0, Rubble) with { Rate = 50f }),
                WaveRadius),
            Projectiles.Pool(SoundWave, defaultLifetime: 2f, static () => Wake(
                Ring(1.5f, 0.25f, Magenta) with { IsFlat = false, Rate = 22f }, Ring(2f, 0.3f, Sky) with { Rate = 12f }), WaveRadius),
            Projectiles.Pool(Coal, defaultLifetime: 3f, static () => Wake(
                Halo(1.1f, Fire) with { Rate = 50f, Lifetime = (0.16f, 0.16f) }, Cloud(0, 0.6f, Color.Hex(0x302C32)) with
                {
                    Rate = 30f, Size = (0.3f, 0.5f),
                })),
        ];
    }

    internal static ParticleSettings Cloud(int count, float speed, Color color) =>
        DustParticles.Cloud(count, speed) with { Size = (0.8f, 1.4f), Colors = Fading(color) };

    private static Gradient Fading(Color color) => new((0f, color), (0.6f, color), (1f, color.WithAlpha(0f)));

    private static ParticleSettings Ring(float size, float seconds, Color color) =>
        ImpactParticles.Ring(size, seconds) with { IsFlat = true, Colors = Fading(color) };

    /// <summary>Rings that close in on a point, as a charge builds up.</summary>
    private static ParticleSettings Gathering(Color color) =>
        Ring(3.4f, 0.35f, color) with { IsFlat = false, Rate = 6f, Duration = 0.6f, SizeCurve = Curve.Linear((0f, 1f), (1f, 0.2f)) };

    private static ParticleSettings Halo(float size, Color color) => new()
    {
        Shape = EffectShape.Glow, Burst = 1, Lifetime = (0.9f, 0.9f), Speed = (0f, 0f), Size = (size, size), Glow = 0.7f,
        SizeCurve = Curve.Smooth((0f, 0.3f), (1f, 1f)), Colors = Fading(color),
    };

    private static ParticleSettings Rays(int count, float speed, Color color) => new()
    {
        Shape = EffectShape.Streak, Burst = count, Lifetime = (0.25f, 0.45f), Speed = (speed * 0.5f, speed), Size = (0.08f, 0.15f),
        Stretch = 0.05f, Drag = 3f, Glow = 0.4f, Colors = Fading(color),
    };

    private static ParticleSettings Bolts() => Rays(70, 1f, Gold) with
    {
        Radius = StormRadius * 0.85f,
        VerticalSpread = 0.1f,
        Gravity = 120f,
        Drag = 0f,
        Size = (0.25f, 0.5f),
        Stretch = 0.25f,
    };

    private static ParticleSettings Flutter(int count, Color color, float size) => ImpactParticles.Chips(count, color) with
    {
        Size = (size * 0.6f, size),
        Lifetime = (0.9f, 1.5f),
        Speed = (4f, 10f),
        Drag = 3f,
        Gravity = 3f,
    };

    private static ParticleSettings Stars() => new()
    {
        Shape = EffectShape.Spark, Rate = 9f, Duration = 1.4f, Lifetime = (0.45f, 0.6f), Speed = (0.6f, 1f), Size = (0.3f, 0.45f),
        Radius = 0.35f, VerticalSpread = 0.2f, Spin = 200f, Glow = 0.4f, Colors = Fading(Gold),
    };

    private static PoolableElementContainer Effect(string tag, params (float Height, ParticleSettings Plan)[] layers) =>
        new(tag, new Template<ProgressivePoolObject>(tag, () =>
        {
            var effect = new SceneObject(tag);
            effect.Add(new ProgressivePoolObject { HideTime = layers.Max(static layer => layer.Plan.Duration + layer.Plan.Lifetime.Most) });
            foreach (var (height, plan) in layers)
            {
                new SceneObject("Layer", effect) { LocalPosition = Maths.Up * (height + 0.04f) }.Add(new ParticleEffect(plan));
            }

            return effect;
        }));

    private static PoolableElementContainer Warning(string tag, GroundMarker marker, float radius, float seconds) =>
        new(tag, new Template<ProgressivePoolObject>(tag, () =>
        {
            var warning = new SceneObject(tag);
            warning.Add(new ProgressivePoolObject { HideTime = seconds });
            var ring = marker.AddTo(warning, out _);
            ring.LocalScale = new Vector3(radius, 1f, radius);
            ring.IsActive = true;
            return warning;
        }));

    private static SceneObject Wake(params ParticleSettings[] plans)
    {
        var wake = new SceneObject("Wake");
        Array.ForEach(plans, plan => wake.Add(new ParticleEffect(plan with { Duration = 1f, IsLooping = true })));
        return wake;
    }
}
