/*
 * Synthesises the sounds that AmbienceBuilder spreads over the districts. Each definition holds a
 * function that makes one variant from a take number, which shifts pitches and feeds the noise, so
 * that repeats differ. Normalising comes last, after mixing and envelopes, and sets the final
 * level.
 */
using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.City.Ambience;

/// <summary>What the city sounds like when nothing happens.</summary>
[SoundBank]
public static class AmbientSounds
{
    public static readonly SoundDefinition CarsPassing = new(3, static take =>
        (AudioBuffer.Noise(1.9f, take + 210).LowPass(Envelope.Sweep(520f, 260f, 1.9f)) * 3f
            + AudioBuffer.Tone(1.9f, Envelope.Sweep(92f + 9f * take, 74f + 9f * take, 1.9f), Waveform.Saw).LowPass(300f) * 0.3f)
        .WithEnvelope(Envelope.Swell(1.9f))
        .Normalize(0.4f));

    public static readonly SoundDefinition WavesLapping = new(3, static take => AudioBuffer
        .Noise(1.7f, take + 220)
        .BandPass(Envelope.Sweep(900f + 120f * take, 380f, 1.6f), 0.7f)
        .WithEnvelope(Envelope.Swell(1.7f, 0.3f))
        .Normalize(0.4f));

    /// <summary>A stallkeeper rings for customers.</summary>
    public static readonly SoundDefinition MarketBell = new(3, static take =>
        (Ring(880f + 110f * take) + Ring(1108f + 140f * take).Delay(0.28f) + Ring(880f + 110f * take).Delay(0.56f)).Normalize(0.3f));

    public static readonly SoundDefinition RoofWind = new(3, static take => AudioBuffer
        .Noise(1.9f, take + 230)
        .BandPass(Envelope.Sweep(340f + 60f * take, 620f, 1.9f), 1.6f)
        .WithEnvelope(Envelope.Swell(1.9f, 0.6f))
        .Normalize(0.4f));

    /// <summary>
    /// One stroke of the bell. MarketBell starts strokes at 0, 0.28 and 0.56 seconds, sooner than
    /// the 0.9 that one lasts, so they ring into each other; take 1 has pitches of 990, 1248 and
    /// 990.
    /// </summary>
    private static AudioBuffer Ring(float pitch) => AudioBuffer
        .FmTone(0.9f, pitch, 2.76f, Envelope.AttackDecay(0.002f, 0.5f) * 1.5f)
        .WithEnvelope(Envelope.AttackDecay(0.004f, 0.85f));
}
