using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Audio;

/// <summary>Marimba-like button sounds.</summary>
internal static class UiSounds
{
    public static AudioBuffer Hover() => Bar(1175f, 0.07f).Normalize(0.2f);

    public static AudioBuffer Press() => (Bar(587f, 0.16f) + Bar(880f, 0.22f).Delay(0.045f)).Normalize(0.3f);

    /// <summary>For the last seconds of a countdown.</summary>
    public static AudioBuffer ClockTick() => (Bar(1568f, 0.05f) + Bar(784f, 0.09f) * 0.7f).Normalize(0.3f);

    private static AudioBuffer Bar(float pitch, float fade) =>
        AudioBuffer.FmTone(fade, pitch, 4f, Envelope.AttackDecay(0.001f, fade * 0.3f) * 1.1f)
            .WithEnvelope(Envelope.AttackDecay(0.003f, fade));
}
