using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Enemies.Shared;

/// <summary>The sounds that announce enemies' attacks.</summary>
[SoundBank]
public static class EnemySounds
{
    public static readonly SoundDefinition Grunt = new(3, take => Voice(take, 150f + 14f * take, 115f, vowel: 620f, seconds: 0.22f));
    public static readonly SoundDefinition Whoop = new(2, take => Voice(take, 250f + 20f * take, 430f, vowel: 850f, seconds: 0.34f));
    public static readonly SoundDefinition Growl = new(2, take => Voice(take, 105f, 150f + 10f * take, vowel: 480f, seconds: 0.6f));
    public static readonly SoundDefinition Bellow = new(2, take => Voice(take, 125f + 8f * take, 85f, vowel: 700f, seconds: 0.7f));
    public static readonly SoundDefinition Roar = new(2, take => Voice(take, 62f + 5f * take, 88f, vowel: 400f, seconds: 0.75f));
    public static readonly SoundDefinition Fuse = new(1, _ => Hiss());
    public static readonly SoundDefinition Beep = new(1, _ => Alarm());

    /// <summary>A saw through two formants, with a little breath.</summary>
    internal static AudioBuffer Voice(int take, float from, float to, float vowel, float seconds)
    {
        var cords = AudioBuffer.Tone(seconds, Envelope.Sweep(from, to, seconds) * Envelope.Lfo(1f, 0.05f, 27f), Waveform.Saw)
            + AudioBuffer.Noise(seconds, take + 50) * 0.35f;
        return (cords.BandPass(vowel, 4f) + cords.BandPass(vowel * 1.9f, 5f) * 0.6f + cords.LowPass(300f) * 0.3f)
            .WithEnvelope(Envelope.Swell(seconds, 0.25f)).Distort(2.5f).Normalize(0.45f);
    }

    private static AudioBuffer Hiss() =>
        AudioBuffer.Noise(0.75f, 9).BandPass(5200f, 1.5f)
            .WithEnvelope(Envelope.Swell(0.75f, 0.1f) * Envelope.Lfo(0.7f, 0.3f, 31f)).Normalize(0.3f);

    private static AudioBuffer Alarm() =>
        AudioBuffer.Tone(0.09f, 1480f, Waveform.Square).WithEnvelope(Envelope.AttackHoldRelease(0.004f, 0.06f, 0.02f)).Normalize(0.22f);
}
