using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;

namespace Skyline.Content.Effects;

/// <summary>Comic-style impact particles: flash, streaks and ring.</summary>
internal static class ImpactParticles
{
    private static readonly Gradient Fire = new((0f, Color.Hex(0xFFFBE6)), (0.55f, Color.Hex(0xFFD23A)), (1f, Color.Hex(0xFF7A3C, 0f)));
    private static readonly Gradient Blaze = new(
        (0f, Color.Hex(0xFFE36A)), (0.15f, Color.Hex(0xFFA52A)), (0.34f, Color.Hex(0xF0561E)), (0.44f, Color.Hex(0x5A5058)),
        (0.7f, Color.Hex(0x6E666C)), (1f, Color.Hex(0x8A8488, 0f)));
    private static readonly Gradient Ember = new((0f, Color.Hex(0xFF8A14)), (0.7f, Color.Hex(0xF03A1E)), (1f, Color.Hex(0xF03A1E, 0f)));
    private static readonly Gradient Thread = new((0f, Color.Hex(0xFFFDF4)), (0.7f, Color.Hex(0xE9E0C8)), (1f, Color.Hex(0xCFC7B0, 0f)));
    private static readonly Gradient Ice = new((0f, Color.White), (0.6f, Color.Hex(0x9FE4F5)), (1f, Color.Hex(0x3FA9D8, 0f)));

    public static ParticleSettings[] Hit { get; } = [Streaks(10, 12f, Ember) with { Glow = 0f }, InkLines(7, 13f)];

    public static ParticleSettings[] HeavyHit { get; } =
    [
        Flash(1.15f, Ember) with { Glow = 0f }, Streaks(20, 17f, Ember) with { Glow = 0f }, InkLines(14, 19f),
    ];

    /// <summary>The last blow of a finisher: the ground shakes and threads fly out to all sides.</summary>
    public static ParticleSettings[] Finish { get; } = CreateFinish(Thread);

    public static ParticleSettings[] FinishWave { get; } = CreateFinishWave(Fire);

    public static ParticleSettings[] Defend { get; } =
    [
        Flash(0.5f, Ice) with { Shape = EffectShape.Spark, Size = (1.1f, 1.1f), Spin = 0f },
        Streaks(8, 6f, Ice),
        Ring(1.1f, 0.2f) with { Colors = Ice },
    ];

    /// <summary>Small, so that the web's knot stays visible.</summary>
    public static ParticleSettings[] WebEnd { get; } =
        [Streaks(7, 4f, Thread) with { Size = (0.05f, 0.08f) }, Ring(0.7f, 0.18f) with { Colors = Thread }];

    public static ParticleSettings[] WebHit { get; } =
        [Flash(0.7f, Thread), Streaks(14, 7f, Thread), Ring(1.1f, 0.2f) with { Colors = Thread }];

    public static ParticleSettings[] Shockwave { get; } =
    [
        Ring(9f, 0.4f) with { IsFlat = true }, Ring(6f, 0.5f) with { IsFlat = true }, DustParticles.GroundRing(26, 9f),
            Chips(14, Color.Hex(0x6A6460)),
    ];

    public static ParticleSettings[] Explosion { get; } =
    [
        Flash(3.6f, Fire) with { Lifetime = (0.12f, 0.12f) },
        DustParticles.Cloud(14, 5f) with
        {
            Size = (1.2f, 2.2f), Lifetime = (0.5f, 0.9f), Colors = Blaze, IsLit = false, StaysAboveOrigin = true,
        },
        Ring(7f, 0.35f), Streaks(34, 24f, Fire) with { Size = (0.14f, 0.24f) }, Chips(16, Color.Hex(0x3A3640)),
    ];

    public static ParticleSettings[] CreateFinishWave(Gradient colors) =>
        [Ring(13f, 0.5f) with { IsFlat = true, Colors = colors }, DustParticles.GroundRing(30, 12f)];

    public static ParticleSettings[] CreateFinish(Gradient burst) =>
    [
        Flash(3.2f, burst) with { Lifetime = (0.1f, 0.1f) }, Ring(2.6f, 0.14f) with { Colors = burst },
        Streaks(46, 26f, burst) with { Size = (0.12f, 0.2f), Gravity = 1f }, InkLines(26, 28f),
    ];

    public static ParticleSettings[] MuzzleFlash(float size) =>
    [
        Flash(size, Fire) with { Lifetime = (0.06f, 0.06f), IsAttached = true },
        Streaks(6, 9f, Fire) with { Spread = 18f, Lifetime = (0.06f, 0.12f) },
    ];

    /// <summary>The inked star at the centre of an impact, rendered on top of the victim.</summary>
    public static ParticleSettings Core(float size) => new()
    {
        Shape = EffectShape.Burst, Burst = 1, Lifetime = (0.09f, 0.09f), Speed = (0f, 0f), Size = (size, size), Spin = 200f,
        SizeCurve = Curve.Linear((0f, 0.85f), (0.3f, 1f), (1f, 0.2f)), Colors = new((0f, Color.Hex(0xFFE83A)), (1f, Color.Hex(0xFF9A1E))),
    };

    public static ParticleSettings Ring(float size, float seconds) => new()
    {
        Shape = EffectShape.Ring, Burst = 1, Lifetime = (seconds, seconds), Speed = (0f, 0f), Size = (size, size),
        SizeCurve = Curve.Smooth((0f, 0.2f), (1f, 1f)),
        Colors = new Gradient((0f, Color.White), (0.5f, Color.White), (1f, Color.White.WithAlpha(0f))),
    };

    private static ParticleSettings Flash(float size, Gradient colors) => new()
    {
        Shape = EffectShape.Burst, Burst = 1, Lifetime = (0.16f, 0.16f), Speed = (0f, 0f), Size = (size, size), Spin = 200f, Glow = 0.35f,
        SizeCurve = Curve.Linear((0f, 0.35f), (0.35f, 1f), (1f, 0.9f)), Colors = colors,
    };

    private static ParticleSettings Streaks(int count, float speed, Gradient colors) => new()
    {
        Shape = EffectShape.Streak, Burst = count, Lifetime = (0.18f, 0.4f), Speed = (speed * 0.35f, speed), Size = (0.07f, 0.13f),
        Stretch = 0.05f, Drag = 4f, Gravity = 6f, Glow = 0.3f, Colors = colors,
    };

    /// <summary>Dark speed lines, which show on pale ground where sparks don't.</summary>
    private static ParticleSettings InkLines(int count, float speed) => Streaks(count, speed, new((0f, Color.Hex(0x241828)))) with
    {
        Glow = 0f,
        Gravity = 0f,
        Lifetime = (0.08f, 0.14f),
        Speed = (speed * 0.7f, speed),
        SizeCurve = Curve.Linear((0f, 1f), (1f, 0.2f)),
    };

    public static ParticleSettings Chips(int count, Color color) => new()
    {
        Shape = EffectShape.Shard, Burst = count, Lifetime = (0.5f, 0.9f), Speed = (3f, 8f), Size = (0.08f, 0.2f), Spin = 500f,
        Gravity = 16f,
        Colors = new Gradient((0f, color), (0.85f, color), (1f, color.WithAlpha(0f))),
    };
}
