using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.City.Traffic;

/// <summary>The sounds of cars.</summary>
[SoundBank]
public static class TrafficSounds
{
    /// <summary>Two reeds a third apart, pressed once briefly and once long.</summary>
    public static readonly SoundDefinition Horn = new(4, static take =>
        (Honk(330f + 45f * take, 0.12f) + Honk(330f + 45f * take, 0.38f).Delay(0.19f)).Normalize(0.4f));

    private static AudioBuffer Honk(float pitch, float seconds) =>
        (AudioBuffer.Tone(seconds, pitch, Waveform.Saw) + AudioBuffer.Tone(seconds, pitch * 1.26f, Waveform.Saw))
        .LowPass(1900f)
        .WithEnvelope(Envelope.Swell(seconds, 0.15f))
        .Distort(2f);
}
