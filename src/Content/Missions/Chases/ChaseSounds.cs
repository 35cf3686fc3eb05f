using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Missions.Chases;

/// <summary>The sounds of chases and their quick-time events.</summary>
[SoundBank]
internal static class ChaseSounds
{
    public const float SirenLength = 1.4f;

    /// <summary>One rise and fall.</summary>
    public static readonly SoundDefinition Siren = new(1, static _ =>
        AudioBuffer.Tone(SirenLength, Curve.Smooth((0f, 560f), (0.6f, 940f), (SirenLength, 560f)), Waveform.Saw)
            .LowPass(2000f).WithEnvelope(Envelope.AttackHoldRelease(0.03f, SirenLength - 0.06f, 0.03f)).Normalize(0.28f));

    public static readonly SoundDefinition TyreSqueal = new(3, static take =>
        (AudioBuffer.FmTone(0.6f, Envelope.Lfo(1050f + 90f * take, 45f, 17f), 1.49f, 0.7f)
            + AudioBuffer.Noise(0.6f, take).BandPass(2100f, 3f)).WithEnvelope(Envelope.Swell(0.6f, 0.3f)).Normalize(0.3f));

    /// <summary>Sheet metal that gives way.</summary>
    public static readonly SoundDefinition TearOff = new(2, static take =>
        (AudioBuffer.Noise(0.5f, take).BandPass(2400f, 1.5f) + AudioBuffer.FmTone(0.5f, 210f + 30f * take, 2.76f, 3f))
            .WithEnvelope(Envelope.AttackDecay(0.002f, 0.45f)).Normalize(0.5f));

    /// <summary>A click of a thread reel's ratchet.</summary>
    public static readonly SoundDefinition QuickTimeTap = new(3, static take =>
        AudioBuffer.Pluck(0.12f, 330f + 22f * take, 0.7f, take).WithEnvelope(Envelope.AttackDecay(0.001f, 0.1f))
            .HighPass(80f).Normalize(0.3f))
    {
        IsSpatial = false,
    };

    public static readonly SoundDefinition QuickTimeWon = new(1, static _ => Notes(523f, 784f, 1047f)) { IsSpatial = false };

    public static readonly SoundDefinition QuickTimeLost = new(1, static _ => Notes(311f, 247f, 185f)) { IsSpatial = false };

    private static AudioBuffer Notes(params float[] pitches) => pitches
        .Select(static (pitch, i) => AudioBuffer.Pluck(0.45f, pitch, 0.6f, i).Delay(0.07f * i))
        .Aggregate(static (all, note) => all + note)
        .HighPass(80f)
        .Normalize(0.4f);
}
