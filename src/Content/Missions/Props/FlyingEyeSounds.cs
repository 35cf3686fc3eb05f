using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Missions.Props;

/// <summary>What is heard of an eye that has seen something.</summary>
[SoundBank]
internal static class FlyingEyeSounds
{
    public static readonly SoundDefinition EyeBeep = new(1, static _ =>
        AudioBuffer.Tone(0.09f, 1250f, Waveform.Saw).LowPass(2600f).WithEnvelope(Envelope.AttackHoldRelease(0.004f, 0.06f, 0.02f))
            .Normalize(0.3f));

    public static readonly SoundDefinition EyeShock = new(1, static _ =>
        (AudioBuffer.Noise(0.35f, 3).BandPass(2400f, 1.2f) + AudioBuffer.Tone(0.35f, Envelope.Lfo(160f, 50f, 32f), Waveform.Saw))
            .WithEnvelope(Envelope.AttackDecay(0.002f, 0.33f)).Normalize(0.45f));
}
