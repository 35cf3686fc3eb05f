using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;

namespace Skyline.Content.Effects;

/// <summary>Rising sparkles for heals, pickups and hero changes.</summary>
internal static class PickupParticles
{
    public static ParticleSettings[] Heal { get; } = Rising(Color.Hex(0xE8FFE0), Color.Hex(0x57D977));

    public static ParticleSettings[] Vampirism { get; } = Rising(Color.Hex(0xFFE3E8), Color.Hex(0xE0355A));

    public static ParticleSettings[] CollectCash { get; } = Rising(Color.Hex(0xFFFBE0), Color.Hex(0xFFC531));

    /// <summary>A cloud that hides the swap.</summary>
    public static ParticleSettings[] HeroChange { get; } =
    [
        DustParticles.Cloud(16, 4f) with { Size = (0.7f, 1.3f), Radius = 0.4f },
        ImpactParticles.Ring(4f, 0.3f),
        .. Rising(Color.White, Color.Hex(0x4FC9C4)),
    ];

    private static ParticleSettings[] Rising(Color light, Color color) =>
    [
        new ParticleSettings
        {
            Shape = EffectShape.Spark, Burst = 4, Rate = 34f, Duration = 0.45f, Lifetime = (0.4f, 0.75f), Speed = (0.2f, 0.7f),
            Size = (0.16f, 0.34f),
            Radius = 0.55f, Gravity = -5f, Drag = 1.5f, SizeCurve = Curve.Smooth((0f, 0f), (0.25f, 1f), (1f, 0f)),
            Colors = new Gradient((0f, light), (0.5f, color), (1f, color)),
        },
        ImpactParticles.Ring(1.9f, 0.35f) with { Colors = new Gradient((0f, light), (0.4f, color), (1f, color.WithAlpha(0f))) },
    ];
}
