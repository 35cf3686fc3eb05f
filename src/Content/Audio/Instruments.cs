using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Audio;

/// <summary>The band of the main theme.</summary>
internal static class Instruments
{
    public static AudioBuffer Kick(float pitch, float seconds) => MoveSounds.Thump(125f, 46f, 0.28f) + MoveSounds.Knock(240f, 0.03f) * 0.3f;

    public static AudioBuffer Snare(float pitch, float seconds) =>
        AudioBuffer.Noise(0.2f, 3).BandPass(1900f, 0.5f).WithEnvelope(Envelope.AttackDecay(0.002f, 0.18f))
        + MoveSounds.Knock(210f, 0.08f) * 0.5f;

    public static AudioBuffer Hat(float pitch, float seconds) =>
        AudioBuffer.Noise(0.06f, 5).BandPass(8500f, 0.7f).WithEnvelope(Envelope.AttackDecay(0.001f, 0.05f));

    /// <summary>It rises slowly enough to leave a beat's first moment to the kick.</summary>
    public static AudioBuffer Bass(float pitch, float seconds) =>
        AudioBuffer.Tone(seconds, pitch, Waveform.Saw).LowPass(Envelope.Sweep(900f, 220f, 0.25f), 0.9f).Distort(1.4f)
            .WithEnvelope(Envelope.AttackHoldRelease(0.03f, seconds - 0.1f, 0.06f));

    public static AudioBuffer Pad(float pitch, float seconds) =>
        (AudioBuffer.Tone(seconds + 0.5f, pitch * 1.004f, Waveform.Saw) + AudioBuffer.Tone(seconds + 0.5f, pitch * 0.996f, Waveform.Saw))
            .LowPass(Envelope.Lfo(1500f, 500f, 0.2f)).WithEnvelope(Envelope.AttackHoldRelease(0.5f, seconds - 0.5f, 0.5f));

    public static AudioBuffer Keys(float pitch, float seconds) =>
        (AudioBuffer.FmTone(1.1f, pitch, 1f, Envelope.AttackDecay(0.002f, 0.9f) * 2f)
            + AudioBuffer.FmTone(0.4f, pitch, 7f, 0.9f).WithEnvelope(Envelope.AttackDecay(0.001f, 0.25f)) * 0.35f)
        .WithEnvelope(Envelope.AttackDecay(0.004f, 1.1f));

    public static AudioBuffer Strings(float pitch, float seconds) =>
        AudioBuffer.Pluck(0.7f, pitch, 0.5f, 7).WithEnvelope(Envelope.AttackDecay(0.002f, 0.7f));

    /// <summary>Darker than the strings, as it carries a melody.</summary>
    public static AudioBuffer Pizzicato(float pitch, float seconds) =>
        AudioBuffer.Pluck(0.7f, pitch, 0.15f, 7).WithEnvelope(Envelope.AttackDecay(0.004f, 0.7f)) * 4.2f;

    public static AudioBuffer Mallet(float pitch, float seconds) =>
        AudioBuffer.FmTone(1.2f, pitch, 4f, Envelope.AttackDecay(0.001f, 0.2f) * 1.2f).WithEnvelope(Envelope.AttackDecay(0.002f, 1.1f));

    public static AudioBuffer Horn(float pitch, float seconds) =>
        AudioBuffer.Tone(seconds + 0.15f, Envelope.Lfo(pitch, pitch * 0.003f, 5f), Waveform.Saw)
            .LowPass(Envelope.Sweep(pitch, pitch * 4f, 0.12f))
            .WithEnvelope(Envelope.AttackHoldRelease(0.04f, seconds - 0.04f, 0.15f)) * 0.54f;

    public static AudioBuffer Whistle(float pitch, float seconds) =>
        AudioBuffer.Tone(seconds + 0.1f, Envelope.Lfo(pitch, pitch * 0.006f, 5.5f), Waveform.Triangle)
            .WithEnvelope(Envelope.AttackHoldRelease(0.05f, seconds - 0.05f, 0.1f)) * 0.42f;
}
