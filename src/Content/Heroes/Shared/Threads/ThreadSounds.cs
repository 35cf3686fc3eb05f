using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>Sounds of the thread moves and gadgets.</summary>
[SoundBank]
public static class ThreadSounds
{
    public static readonly SoundDefinition ThreadTug = new(2, Tug);
    public static readonly SoundDefinition ThreadWhirl = new(2, Whirl);
    public static readonly SoundDefinition TurretShot = new(2, Pop);

    /// <summary>A string that is plucked while it tightens.</summary>
    private static AudioBuffer Tug(int take)
    {
        var twang = AudioBuffer.Tone(0.28f, Envelope.Sweep(130f + 20f * take, 420f, 0.12f), Waveform.Triangle);
        return (twang.WithEnvelope(Envelope.AttackDecay(0.004f, 0.28f)) + MoveSounds.Scrape(take, 1900f, 0.08f)).Normalize(0.5f);
    }

    private static AudioBuffer Whirl(int take) =>
        AudioBuffer.Noise(0.42f, take + 70).BandPass(Envelope.Sweep(260f, 900f, 0.3f), 2f).WithEnvelope(
            Envelope.Swell(0.42f, 0.5f)).Normalize(0.5f);

    private static AudioBuffer Pop(int take) =>
        (MoveSounds.Thump(520f + 60f * take, 140f, 0.1f) + MoveSounds.Scrape(take + 4, 2800f, 0.05f)).Normalize(0.35f);
}
