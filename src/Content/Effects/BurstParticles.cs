using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;

namespace Skyline.Content.Effects;

/// <summary>Particles in a hero's own colour.</summary>
internal static class BurstParticles
{
    public static Gradient Fading(Color color) => new((0f, Color.White), (0.3f, color), (0.75f, color), (1f, color.WithAlpha(0f)));

    public static ParticleSettings Stars(Color color, int count, float speed) => new()
    {
        Shape = EffectShape.Spark, Burst = count, Lifetime = (0.2f, 0.45f), Speed = (speed * 0.3f, speed), Size = (0.2f, 0.5f),
        Drag = 5f, Spin = 300f, Glow = 0.25f, Colors = Fading(color),
    };

    public static ParticleSettings Streaks(Color color, int count, float speed) =>
        Stars(color, count, speed) with { Shape = EffectShape.Streak, Size = (0.07f, 0.14f), Stretch = 0.05f, Spin = 0f };

    public static ParticleSettings Ring(Color color, float size, float seconds) =>
        ImpactParticles.Ring(size, seconds) with { Colors = Fading(color) };

    /// <summary>A wave along the ground that reaches so many metres.</summary>
    public static ParticleSettings[] Wave(Color color, float radius) =>
    [
        Ring(color, 2f * radius, 0.4f) with { IsFlat = true }, Ring(color, 1.4f * radius, 0.5f) with { IsFlat = true },
        Streaks(color, 36, 6f * radius) with { VerticalSpread = 0.15f }, Stars(color, 18, 4f * radius) with { VerticalSpread = 0.4f },
    ];
}
