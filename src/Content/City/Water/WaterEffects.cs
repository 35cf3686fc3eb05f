/*
 * Supplies the look and sound of water: particle settings for a splash, for a step and for a
 * fountain, plus two sounds synthesized from filtered noise. Both sounds go through Spray, and the
 * splash adds a tone and crumbs to it. The step and fountain settings are copies of the first
 * splash entry with some values replaced. Static initializers run from top to bottom, so Foam has
 * to stay above SplashParticles, and SplashParticles above the two that copy it.
 */
using Skyline.Content.Audio;
using Skyline.Content.Effects;
using Skyline.Engine.Audio.Synthesis;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;

namespace Skyline.Content.City.Water;

/// <summary>The appearance and sound of a splash.</summary>
[SoundBank]
public static class WaterEffects
{
    public const string SplashTag = "waterSplashEffect";
    public const string StepTag = "waterStepEffect";

    public static readonly SoundDefinition Splash = new(2, SynthesizeSplash);

    /// <summary>
    /// Seeds start at 90 here and at 70 for the splash, so equal variation numbers still give
    /// different noise.
    /// </summary>
    public static readonly SoundDefinition Wade = new(3, static variation => Spray(variation + 90, 0.3f).Normalize(0.3f));

    private static readonly Gradient Foam = new((0f, Color.White), (0.6f, Color.Hex(0xCFEFF2)), (1f, Color.Hex(0x9AD4DE, 0f)));

    /// <summary>
    /// The streaks must stay at index 0, because the step and the fountain inherit from that entry
    /// whatever they don't replace.
    /// </summary>
    public static ParticleSettings[] SplashParticles { get; } =
    [
        new()
        {
            Shape = EffectShape.Streak, Burst = 36, Lifetime = (0.5f, 0.9f), Speed = (1f, 4f), Size = (0.1f, 0.22f), Radius = 0.4f,
            VerticalSpread = 2.5f, Gravity = 14f, Stretch = 0.04f, Colors = Foam,
        },
        DustParticles.GroundRing(12, 4f) with { Size = (0.45f, 0.8f), Colors = Foam },
        ImpactParticles.Ring(5f, 0.8f) with { IsFlat = true, Colors = Foam },
    ];

    public static ParticleSettings[] StepParticles { get; } =
    [
        SplashParticles[0] with { Burst = 10, Radius = 0.2f, Speed = (0.8f, 2.4f), VerticalSpread = 1.6f, Size = (0.06f, 0.13f) },
        ImpactParticles.Ring(2.2f, 0.9f) with { IsFlat = true, Colors = Foam },
    ];

    /// <summary>What falls from the tip of a fountain's jet.</summary>
    public static ParticleSettings FountainParticles { get; } = SplashParticles[0] with
    {
        Burst = 0,
        Rate = 110f,
        Duration = 1f,
        IsLooping = true,
        Lifetime = (1f, 1.15f),
        Speed = (2f, 3.6f),
        Spread = 40f,
        Radius = 0f,
        VerticalSpread = 1f,
        Gravity = 9f,
        Size = (0.12f, 0.24f),
        IsLit = true,
        Colors = new Gradient((0f, Color.White), (0.3f, Color.Hex(0x9ADDEE)), (0.9f, Color.Hex(0x9ADDEE)), (1f, Color.Hex(0x9ADDEE, 0f))),
    };

    /// <summary>
    /// The timings scale with the length: for 0.8 seconds the filter sweeps down during 0.6 and the
    /// decay takes 0.752.
    /// </summary>
    private static AudioBuffer Spray(int seed, float seconds) =>
        AudioBuffer.Noise(seconds, seed).BandPass(Envelope.Sweep(2600f, 900f, seconds * 0.75f), 0.6f)
            .WithEnvelope(Envelope.AttackDecay(0.02f, seconds * 0.94f));

    private static AudioBuffer SynthesizeSplash(int variation)
    {
        var spray = Spray(variation + 70, 0.8f);
        var plunge = AudioBuffer.Tone(0.16f, Envelope.Sweep(140f, 420f, 0.14f)).WithEnvelope(Envelope.AttackDecay(0.005f, 0.15f));
        // Normalizing comes last, so the factors only set the balance between the layers, not the
        // final loudness.
        return (spray * 2f + plunge * 0.4f + MoveSounds.Crumbs(variation, 14, 0.9f) * 0.3f).Normalize(0.6f);
    }
}
