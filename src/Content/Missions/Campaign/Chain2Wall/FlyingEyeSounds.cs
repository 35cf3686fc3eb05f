using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>What is heard of a flying eye.</summary>
[SoundBank]
internal static class FlyingEyeSounds
{
    /// <summary>As long as it sees nothing.</summary>
    public static readonly SoundDefinition EyePing = new(1, static _ =>
        (AudioBuffer.Tone(0.5f, 880f).WithEnvelope(Envelope.AttackDecay(0.004f, 0.45f))
            + AudioBuffer.Tone(0.4f, 660f).WithEnvelope(Envelope.AttackDecay(0.004f, 0.35f)).Delay(0.16f)).Normalize(0.25f));

    /// <summary>A siren's two howls.</summary>
    public static readonly SoundDefinition EyeAlarm = new(1, static _ =>
        (Howl() + Howl().Delay(0.42f)).Normalize(0.5f));

    public static readonly SoundDefinition EyeBeep = new(1, static _ =>
        AudioBuffer.Tone(0.09f, 1250f, Waveform.Saw).LowPass(2600f).WithEnvelope(Envelope.AttackHoldRelease(0.004f, 0.06f, 0.02f))
            .Normalize(0.3f));

    public static readonly SoundDefinition EyeShock = new(1, static _ =>
        (AudioBuffer.Noise(0.35f, 3).BandPass(2400f, 1.2f) + AudioBuffer.Tone(0.35f, Envelope.Lfo(160f, 50f, 32f), Waveform.Saw))
            .WithEnvelope(Envelope.AttackDecay(0.002f, 0.33f)).Normalize(0.45f));

    private static AudioBuffer Howl() => AudioBuffer.Tone(0.4f, Envelope.Sweep(420f, 980f, 0.4f), Waveform.Saw).LowPass(2200f)
        .WithEnvelope(Envelope.AttackHoldRelease(0.02f, 0.28f, 0.1f));
}
