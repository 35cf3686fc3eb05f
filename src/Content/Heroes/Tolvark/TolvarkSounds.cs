using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Heroes.Tolvark;

/// <summary>Tolvark's sounds: valves, water and sonar.</summary>
[SoundBank]
public static class TolvarkSounds
{
    public static readonly SoundDefinition Hiss = new(2, static take => Air(take, 0.2f, 5200f, 2600f, peak: 0.1f).Normalize(0.22f));
    public static readonly SoundDefinition JetBurst = new(
        2, static take => (Air(take + 3, 0.5f, 500f, 1900f, peak: 0.2f) + Gurgle(take, 0.3f) * 0.2f).Normalize(0.45f));
    public static readonly SoundDefinition JetRoar = new(3, static take => Air(take + 20, 1.2f, 620f, 700f, peak: 0.5f).Normalize(0.16f));
    public static readonly SoundDefinition PistonHit = new(3, Clank);
    public static readonly SoundDefinition TorpedoLaunch = new(
        2, static take => (MoveSounds.Thump(260f, 70f, 0.14f) + Gurgle(take, 0.3f) * 0.5f).Normalize(0.45f));
    public static readonly SoundDefinition TorpedoBlast = new(2, static take => Splash(take, 0.4f, 130f).Normalize(0.5f));
    public static readonly SoundDefinition Surge = new(
        1, static take => Splash(take + 9, 1.1f, 80f).WithReverb(new Reverb(0.8f, 0.6f, 0.18f)).Normalize(0.75f));
    public static readonly SoundDefinition Sizzle = new(3, static take => MoveSounds.Scrape(take + 11, 4200f, 0.1f).Normalize(0.25f));
    public static readonly SoundDefinition BeamCharge = new(
        1, static _ => Tone(0.38f, 180f, 760f).WithEnvelope(Envelope.Swell(0.38f, 0.9f)).Normalize(0.3f));
    public static readonly SoundDefinition BeamHum = new(1, static _ => Hum());
    public static readonly SoundDefinition DroneShot = new(
        1, static _ => Tone(0.1f, 1700f, 620f).WithEnvelope(Envelope.AttackDecay(0.002f, 0.1f)).Normalize(0.2f));
    public static readonly SoundDefinition Sonar = new(1, static _ => Ping());

    private static AudioBuffer Tone(float seconds, float from, float to) =>
        AudioBuffer.Tone(seconds, Envelope.Sweep(from, to, seconds), Waveform.Triangle);

    private static AudioBuffer Air(int seed, float seconds, float from, float to, float peak) =>
        AudioBuffer.Noise(seconds, seed).BandPass(Envelope.Sweep(from, to, seconds), 0.8f).WithEnvelope(Envelope.Swell(seconds, peak)) * 3f;

    private static AudioBuffer Gurgle(int take, float seconds) =>
        AudioBuffer.Tone(seconds, Envelope.Sweep(300f, 900f, seconds) * Envelope.Lfo(1f, 0.35f, 22f + 5f * take))
            .WithEnvelope(Envelope.AttackDecay(0.01f, seconds));

    private static AudioBuffer Splash(int take, float seconds, float pitch)
    {
        var spray = AudioBuffer.Noise(seconds, take + 40).LowPass(Envelope.Sweep(4200f, 500f, seconds));
        return (
            spray.WithEnvelope(Envelope.AttackDecay(0.004f, seconds)) * 2f + MoveSounds.Thump(pitch, 36f, 0.6f * seconds)).Distort(1.8f);
    }

    private static AudioBuffer Clank(int take)
    {
        var ring = AudioBuffer.FmTone(0.2f, 230f + 25f * take, 3.4f, Envelope.AttackDecay(0.001f, 0.2f) * 3f);
        return (ring.WithEnvelope(Envelope.AttackDecay(0.001f, 0.2f)) * 0.5f + MoveSounds.Thump(170f, 50f, 0.18f)).Distort(2f)
            .Normalize(0.65f);
    }

    private static AudioBuffer Hum() =>
        (AudioBuffer.FmTone(0.6f, 190f, 2.01f, 2.5f) + Air(7, 0.6f, 3400f, 3600f, peak: 0.5f) * 0.4f)
            .WithEnvelope(Envelope.AttackHoldRelease(0.08f, 0.36f, 0.16f)).Normalize(0.25f);

    private static AudioBuffer Ping() =>
        AudioBuffer.Tone(0.6f, 1180f).WithEnvelope(Envelope.AttackDecay(0.004f, 0.6f)).WithReverb(new Reverb(0.9f, 0.4f, 0.4f))
            .Normalize(0.4f);
}
