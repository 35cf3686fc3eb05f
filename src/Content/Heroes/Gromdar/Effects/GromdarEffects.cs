using System.Numerics;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Gromdar.Effects;

/// <summary>Gromdar's effects: what is left of the street.</summary>
internal static class GromdarEffects
{
    public const string Rubble = "gromdarRubble";
    public const string Thunderclap = "gromdarThunderclap";
    public const string Crater = "gromdarCrater";

    /// <summary>The projectile that runs along the ground after a stamp.</summary>
    public const string Furrow = "GromdarFurrow";

    /// <summary>Makes a furrow's collider as wide as its dust.</summary>
    public const float FurrowScale = 6f;

    private const string DentTag = "gromdarDent";
    private const string SprayTag = "gromdarSpray";
    private const string TrailTag = "gromdarTrail";
    private const string SnortTag = "gromdarSnort";

    private static readonly Color Stone = Color.Hex(0x8C867C);
    private static readonly Gradient Sand = new((0f, Color.Hex(0xE8D2A4)), (0.6f, Color.Hex(0xC8AC7C)), (1f, Color.Hex(0xB09468, 0f)));
    private static readonly Gradient Flushed = new((0f, Color.Hex(0xFF7418)), (0.4f, Color.Hex(0xFFE0C8)), (1f, Color.White.WithAlpha(0f)));

    public static EffectPreset Dent => At(DentTag, new Vector3(0f, 0.12f, 1.7f), lifetime: 1.2f);

    public static EffectPreset Chips => At(Rubble, new Vector3(0f, 3.4f, 0.5f), lifetime: 1f);

    public static EffectPreset Spray => At(SprayTag, new Vector3(0f, 0.9f, 1.2f), lifetime: 1.1f);

    public static EffectPreset Snort => At(SnortTag, new Vector3(0f, 2.7f, 0.3f), lifetime: 0.8f);

    public static EffectPreset DustTrail => At(TrailTag, new Vector3(0f, 0.3f, 0f), lifetime: -1f);

    public static EffectsDictionaryStorage.EffectContainer[] Create() =>
    [
        GameEffects.Attached(Rubble, [Shards(14, 0.3f), DustParticles.Cloud(7, 4f)]),
        GameEffects.Attached(DentTag, [DustParticles.GroundRing(10, 7f), Shards(12, 0.26f)]),
        GameEffects.Attached(
            SprayTag,
            [
                DustParticles.Cloud(30, 22f) with
                {
                    Spread = 26f, VerticalSpread = 0.4f, Size = (0.7f, 1.4f), Lifetime = (0.5f, 1f), Colors = Sand,
                },
                Shards(40, 0.16f) with { Spread = 26f, Speed = (8f, 18f) },
            ]),
        GameEffects.Attached(SnortTag, [DustParticles.Cloud(5, 2.5f) with { Colors = Flushed, IsLit = false }]),
        GameEffects.Attached(
            TrailTag, [Steady(DustParticles.Cloud(0, 2f), 36f) with { Size = (0.6f, 1.1f) }, Steady(Shards(0, 0.2f), 14f)]),
    ];

    public static PoolableElementContainer[] CreatePools() =>
    [
        GameEffects.Pooled(Thunderclap, [Ring(13f, 0.3f), Ring(9f, 0.4f), DustParticles.GroundRing(30, 26f)]),
        GameEffects.Pooled(
            Crater,
            [
                DustParticles.HardLanding[0] with { Size = (15f, 15f) }, Ring(20f, 0.45f), Ring(14f, 0.6f),
                DustParticles.GroundRing(40, 38f) with { Size = (0.9f, 1.7f) },
                Shards(60, 0.7f) with { Radius = 6f, VerticalSpread = 0.5f, Speed = (4f, 13f) },
            ]),
        Projectiles.Pool(Furrow, defaultLifetime: 1f, BuildFurrow),
    ];

    /// <summary>He steams for as long as his hits heal him.</summary>
    public static void AddSteam(SceneObject avatar)
    {
        var steam = new SceneObject("Steam", avatar) { LocalPosition = Maths.Up * 2.3f };
        var plume = Steady(DustParticles.Cloud(0, 1f), 26f) with { Radius = 0.8f, Gravity = -7f, Colors = Flushed, IsLit = false };
        steam.Add(new LifeStealEffect(steam.Add(new ParticleEffect(plume) { PlaysOnEnable = false }), GromdarSounds.Foghorn));
    }

    /// <summary>Rings close in on his feet while he charges a leap.</summary>
    public static void AddLeapCharge(SceneObject avatar)
    {
        var feet = new SceneObject("Leap charge", avatar) { LocalPosition = Maths.Up * 0.15f };
        var rings = Ring(5f, 0.3f) with
        {
            Duration = 0.14f,
            IsLooping = true,
            IsAttached = true,
            SizeCurve = Curve.Linear((0f, 1f), (1f, 0.25f)),
            Colors = new Gradient((0f, Color.White.WithAlpha(0f)), (1f, Color.Hex(0xFF7418))),
        };
        feet.Add(new LeapChargeEffect(feet.Add(new ParticleEffect(rings) { PlaysOnEnable = false })));
    }

    private static ParticleSettings Ring(float size, float seconds) => ImpactParticles.Ring(size, seconds) with { IsFlat = true };

    private static ParticleSettings Shards(int count, float size) =>
        ImpactParticles.Chips(count, Stone) with { Size = (0.4f * size, size) };

    private static ParticleSettings Steady(ParticleSettings particles, float rate) =>
        particles with { Rate = rate, Duration = 1f, IsLooping = true };

    private static EffectPreset At(string tag, Vector3 offset, float lifetime) => new(tag)
    {
        Effect = new EffectSelector(tag),
        Lifetime = lifetime,
        AttachToBoneTranslation = true,
        UseLocalParameters = true,
        Offset = offset,
    };

    private static SceneObject BuildFurrow()
    {
        var furrow = new SceneObject(Furrow) { LocalScale = new Vector3(1f / FurrowScale) };
        furrow.Add(
            new ParticleEffect(
                Steady(DustParticles.Cloud(0, 2f), 36f) with { Size = (0.6f, 1.1f), Lifetime = (0.25f, 0.4f), Colors = Sand }));
        furrow.Add(new ParticleEffect(Steady(Shards(0, 0.45f), 50f)));
        return furrow;
    }
}
