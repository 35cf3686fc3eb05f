using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Heroes.Gromdar;

/// <summary>Gromdar's sounds: breath, stone, and a voice like a ship's horn.</summary>
[SoundBank]
public static class GromdarSounds
{
    public static readonly SoundDefinition Swing = new(2, static take => Wind(take, 0.3f, 180f, 620f).Normalize(0.4f));
    public static readonly SoundDefinition Inhale = new(1, static _ => Wind(9, 0.55f, 260f, 1100f).Normalize(0.3f));
    public static readonly SoundDefinition Wallop = new(3, Slap);
    public static readonly SoundDefinition Heave = new(2, static take => Voice(0.24f, 118f + 8f * take, 82f).Normalize(0.35f));
    public static readonly SoundDefinition Foghorn = new(1, static _ => (Voice(0.7f, 88f, 98f) + Voice(0.7f, 132f, 147f)).Normalize(0.55f));
    public static readonly SoundDefinition Crumble = new(
        3, static take => (MoveSounds.Thump(150f, 55f, 0.16f) + MoveSounds.Crumbs(take, 14, 0.4f)).Normalize(0.5f));
    public static readonly SoundDefinition Gravel = new(
        2, static take => (Wind(take, 0.4f, 2400f, 1200f) + MoveSounds.Crumbs(take + 5, 40, 0.5f)).Normalize(0.4f));
    public static readonly SoundDefinition Handclap = new(
        1, static take => (MoveSounds.Scrape(3, 1500f, 0.09f) * 4f + Roll(take, 0.7f)).Distort(2f).Normalize(0.8f));
    public static readonly SoundDefinition Rumble = new(
        1, static take => (Roll(take, 1.4f) + MoveSounds.Crumbs(take, 30, 1.2f) * 0.5f).Normalize(0.8f));

    private static AudioBuffer Wind(int seed, float seconds, float from, float to) =>
        AudioBuffer.Noise(seconds, seed + 50).BandPass(Envelope.Sweep(from, to, seconds), 1.4f)
            .WithEnvelope(Envelope.Swell(seconds, 0.55f)) * 3f;

    private static AudioBuffer Slap(int take) =>
        (MoveSounds.Thump(125f + 10f * take, 40f, 0.24f) + MoveSounds.Scrape(take, 900f, 0.05f) * 2f).Distort(2.4f).Normalize(0.7f);

    private static AudioBuffer Voice(float seconds, float from, float to) =>
        AudioBuffer.FmTone(seconds, Envelope.Sweep(from, to, seconds), 1f, 3.2f).LowPass(760f, 1.6f)
            .WithEnvelope(Envelope.Swell(seconds, 0.2f));

    private static AudioBuffer Roll(int seed, float seconds)
    {
        var ground = AudioBuffer.Noise(seconds, seed + 60).LowPass(Envelope.Sweep(520f, 90f, seconds));
        return (ground.WithEnvelope(Envelope.AttackDecay(0.005f, seconds)) * 6f + MoveSounds.Thump(75f, 28f, 0.7f * seconds)).Distort(1.8f);
    }
}
