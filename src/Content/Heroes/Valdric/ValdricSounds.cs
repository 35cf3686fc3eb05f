using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Heroes.Valdric;

/// <summary>The sounds of Valdric's wings, shield and ice axe.</summary>
[SoundBank]
public static class ValdricSounds
{
    /// <summary>Sailcloth that fills with air.</summary>
    public static readonly SoundDefinition WingSnap = new(2, static take =>
        (MoveSounds.Thump(150f + 20f * take, 60f, 0.16f) + Wind(take, 0.4f, 500f, 1300f) * 2f).Normalize(0.5f));

    public static readonly SoundDefinition ShieldWhirr =
        new(2, static take => Wind(take, 0.45f, 1400f, 700f).WithEnvelope(Envelope.Lfo(0.6f, 0.4f, 24f)).Normalize(0.4f));

    public static readonly SoundDefinition BrassClang =
        new(3, static take => (Chime(330f + 45f * take, 0.45f) + MoveSounds.Thump(190f, 70f, 0.1f)).Normalize(0.6f));

    public static readonly SoundDefinition FrostCrack =
        new(3, static take => (Chime(1900f + 240f * take, 0.3f) * 0.4f + MoveSounds.Scrape(take, 4200f, 0.22f)).Normalize(0.5f));

    public static readonly SoundDefinition FrostGale = new(1, static take => Wind(take, 1.2f, 300f, 1500f).Normalize(0.65f));

    private static AudioBuffer Wind(int take, float seconds, float from, float to) =>
        AudioBuffer.Noise(seconds, take + 53).BandPass(Envelope.Sweep(from, to, seconds), 2.5f)
            .WithEnvelope(Envelope.Swell(seconds, 0.35f));

    private static AudioBuffer Chime(float pitch, float seconds) =>
        AudioBuffer.FmTone(seconds, pitch, 2.76f, Envelope.Sweep(3f, 0.4f, seconds)).WithEnvelope(Envelope.AttackDecay(0.002f, seconds));
}
