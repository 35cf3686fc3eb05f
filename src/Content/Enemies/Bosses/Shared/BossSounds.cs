using Skyline.Content.Audio;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Enemies.Bosses.Shared;

/// <summary>The sounds by which each boss and each of his moves is known.</summary>
[SoundBank]
public static class BossSounds
{
    public static readonly SoundDefinition Opening = new(1, _ => (Chime(880f) + Chime(1320f).Delay(0.09f)).Normalize(0.3f));
    public static readonly SoundDefinition Gavel = new(1, _ => Repeat(3, 0.16f, static _ => MoveSounds.Knock(420f, 0.09f)).Normalize(0.6f));
    public static readonly SoundDefinition Megaphone = new(2, Shout);
    public static readonly SoundDefinition Stamp = new(2, take => MoveSounds.Thump(90f + 8f * take, 38f, 0.3f).Distort(2f).Normalize(0.6f));
    public static readonly SoundDefinition Bubbles = new(2, take => Repeat(7, 0.09f, i => Bubble(i + take * 7)).Normalize(0.35f));
    public static readonly SoundDefinition GlassBreak = new(3, Shatter);
    public static readonly SoundDefinition Vanish = new(1, _ => Gust(4, 2600f, 300f, 0.45f));
    public static readonly SoundDefinition SteamWhistle = new(1, _ => Whistle());
    public static readonly SoundDefinition SteamBlast = new(2, take => Gust(take + 20, 5200f, 1400f, 0.7f));
    public static readonly SoundDefinition HornSwell =
        new(1, _ => Chord(Envelope.Sweep(98f, 147f, 0.9f), Envelope.Swell(0.9f, 0.9f), 0.4f));
    public static readonly SoundDefinition HornBlast = new(1, _ => Chord(147f, Envelope.AttackHoldRelease(0.01f, 0.3f, 0.4f), 0.65f));
    public static readonly SoundDefinition Thunderclap = new(2, Thunder);
    public static readonly SoundDefinition BladeRing = new(3, Blade);

    private static AudioBuffer Repeat(int count, float interval, Func<int, AudioBuffer> sound) =>
        Enumerable.Range(0, count).Select(i => sound(i).Delay(i * interval)).Aggregate(static (sum, next) => sum + next);

    private static AudioBuffer Chime(float pitch) => AudioBuffer.Tone(0.4f, pitch).WithEnvelope(Envelope.AttackDecay(0.003f, 0.4f));

    private static AudioBuffer Shout(int take) =>
        EnemySounds.Voice(take, 170f + 15f * take, 120f, vowel: 900f, seconds: 0.7f).BandPass(1500f, 1.5f).Distort(5f).Normalize(0.45f);

    private static AudioBuffer Bubble(int index)
    {
        var pitch = 320f + index * 137 % 400;
        return AudioBuffer.Tone(0.07f, Envelope.Sweep(pitch, pitch * 2.2f, 0.07f)).WithEnvelope(Envelope.AttackDecay(0.005f, 0.07f));
    }

    private static AudioBuffer Shatter(int take) =>
        (Repeat(6, 0.03f, i => Chime(2600f + (i + take * 6) * 811 % 2400) * 0.3f) + MoveSounds.Scrape(take, 5000f, 0.12f)).Normalize(0.5f);

    private static AudioBuffer Gust(int seed, float from, float to, float seconds) => AudioBuffer.Noise(seconds, seed)
        .BandPass(Envelope.Sweep(from, to, seconds), 1.2f).WithEnvelope(Envelope.Swell(seconds, 0.1f)).Normalize(0.5f);

    private static AudioBuffer Whistle()
    {
        var pitch = Envelope.Sweep(620f, 830f, 0.5f);
        return (AudioBuffer.Tone(0.9f, pitch) + AudioBuffer.Tone(0.9f, pitch * 1.19f) + AudioBuffer.Noise(0.9f, 6).BandPass(3000f))
            .WithEnvelope(Envelope.Swell(0.9f, 0.7f)).Normalize(0.3f);
    }

    private static AudioBuffer Chord(Envelope root, Envelope volume, float peak) =>
        (AudioBuffer.Tone(0.9f, root, Waveform.Saw) + AudioBuffer.Tone(0.9f, root * 1.5f, Waveform.Saw)
            + AudioBuffer.Tone(0.9f, root * 2.02f, Waveform.Saw)).LowPass(1300f, 2f).WithEnvelope(volume).HighPass(60f).Normalize(peak);

    private static AudioBuffer Thunder(int take) =>
        (AudioBuffer.Noise(1.2f, take + 70).LowPass(Envelope.Sweep(6000f, 120f, 0.6f)).WithEnvelope(Envelope.AttackDecay(0.001f, 1.2f)) * 3f
            + MoveSounds.Thump(70f, 30f, 0.8f)).Distort(2.5f).Normalize(0.4f);

    private static AudioBuffer Blade(int take) =>
        (AudioBuffer.FmTone(0.6f, 1900f + 140f * take, 1.41f, Envelope.AttackDecay(0.001f, 0.3f) * 2f)
            .WithEnvelope(Envelope.AttackDecay(0.002f, 0.6f)) + MoveSounds.Scrape(take, 6000f, 0.15f)).Normalize(0.35f);
}
