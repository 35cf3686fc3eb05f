using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;

namespace Skyline.Content.Effects;

/// <summary>Dust puffs for jumps and landings.</summary>
internal static class DustParticles
{
    private static readonly Gradient Grey = new((0f, Color.Hex(0xF3EDE2)), (0.6f, Color.Hex(0xDDD4C6)), (1f, Color.Hex(0xCFC6B8, 0f)));
    private static readonly Color Rubble = Color.Hex(0x7A7270);
    private static readonly Color Cracks = Color.Hex(0x2A2430, 0.85f);
    private static readonly Curve Shrinking = Curve.Linear((0f, 0.5f), (0.2f, 1f), (0.55f, 0.95f), (1f, 0.15f));

    public static ParticleSettings[] Landing { get; } = [GroundRing(12, 4.6f), ImpactParticles.Ring(2.2f, 0.22f) with { IsFlat = true }];

    public static ParticleSettings[] RollLanding { get; } =
        [GroundRing(18, 8f), ImpactParticles.Ring(4f, 0.3f) with { IsFlat = true }, ImpactParticles.Chips(8, Rubble)];

    /// <summary>Cracks the pavement.</summary>
    public static ParticleSettings[] HardLanding { get; } =
    [
        new()
        {
            Shape = EffectShape.Crack, Burst = 1, IsFlat = true, Lifetime = (2.4f, 2.4f), Speed = (0f, 0f), Size = (4.6f, 4.6f),
            SizeCurve = Curve.Linear((0f, 0.3f), (0.03f, 1f)), Colors = new((0f, Cracks), (0.7f, Cracks), (1f, Cracks.WithAlpha(0f))),
        },
        ImpactParticles.Ring(9f, 0.35f) with { IsFlat = true },
        GroundRing(26, 17f) with { Size = (0.5f, 1f) },
        ImpactParticles.Chips(22, Rubble) with { Size = (0.12f, 0.32f), Speed = (5f, 11f) },
    ];

    /// <summary>Hides a whole body from its first frame on, even the largest of the gangs'.</summary>
    public static ParticleSettings[] Entrance { get; } =
    [
        Cloud(24, 2.4f) with
        {
            Size = (1.6f, 2f), Radius = 1.9f, VerticalSpread = 1.6f, StaysAboveOrigin = true,
            SizeCurve = Curve.Linear((0f, 1f), (0.55f, 0.95f), (1f, 0.15f)),
        },
    ];

    public static ParticleSettings[] Jump { get; } = [GroundRing(7, 2.8f) with { Size = (0.18f, 0.34f) }];

    /// <summary>Spreads outwards along the ground.</summary>
    public static ParticleSettings GroundRing(int count, float speed) =>
        Cloud(count, speed) with { VerticalSpread = 0.12f, Speed = (speed * 0.7f, speed), Drag = 5f, StaysAboveOrigin = true };

    public static ParticleSettings Cloud(int count, float speed) => new()
    {
        Shape = EffectShape.Puff, Burst = count, Lifetime = (0.35f, 0.65f), Speed = (speed * 0.3f, speed), Size = (0.3f, 0.6f), Spin = 60f,
        Drag = 3.5f, Gravity = -0.8f, SizeCurve = Shrinking, Colors = Grey, IsLit = true,
    };
}
