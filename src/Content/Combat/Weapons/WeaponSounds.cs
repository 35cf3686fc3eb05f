using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Combat.Weapons;

/// <summary>Sounds of guns, explosions and shields.</summary>
[SoundBank]
public static class WeaponSounds
{
    public static readonly SoundDefinition PistolShot = new(3, take => Shot(take, crack: 2600f, body: 190f, seconds: 0.16f));
    public static readonly SoundDefinition RifleShot = new(3, take => Shot(take + 5, crack: 1700f, body: 130f, seconds: 0.2f));
    public static readonly SoundDefinition RocketLaunch = new(1, _ => Launch());
    public static readonly SoundDefinition Explosion = new(2, Blast);
    public static readonly SoundDefinition LaserAim = new(1, _ => Aim());
    public static readonly SoundDefinition Reload = new(2, Rack);
    public static readonly SoundDefinition ShieldClang = new(3, Clang);

    private static AudioBuffer Shot(int take, float crack, float body, float seconds)
    {
        var noise = AudioBuffer.Noise(seconds, take).BandPass(Envelope.Sweep(crack, 500f, seconds * 0.6f), 0.5f);
        return (noise.WithEnvelope(Envelope.AttackDecay(0.0005f, seconds)) * 3f + MoveSounds.Thump(body, 60f, seconds))
            .Distort(2.4f).WithReverb(new Reverb(0.6f, 0.5f, 0.16f)).Normalize(0.6f);
    }

    private static AudioBuffer Launch()
    {
        var jet = AudioBuffer.Noise(1.1f, 3).BandPass(Envelope.Sweep(500f, 2200f, 0.8f), 1.2f).WithEnvelope(Envelope.Swell(1.1f, 0.12f));
        return (MoveSounds.Thump(140f, 55f, 0.25f) + jet * 2.2f).Distort(1.5f).Normalize(0.6f);
    }

    private static AudioBuffer Blast(int take)
    {
        var roar =
            AudioBuffer.Noise(1f, take + 30).LowPass(Envelope.Sweep(2600f, 160f, 0.7f)).WithEnvelope(Envelope.AttackDecay(0.002f, 1f));
        return ((roar * 3f + MoveSounds.Thump(95f, 32f, 0.7f)).Distort(2.2f) + MoveSounds.Crumbs(take, 20, 0.9f) * 0.4f)
            .WithReverb(new Reverb(0.8f, 0.6f, 0.18f)).Normalize(0.8f);
    }

    /// <summary>Rises for as long as the aim lasts, so that the shot can be timed by ear.</summary>
    private static AudioBuffer Aim() => AudioBuffer.Tone(1.1f, Envelope.Sweep(700f, 1500f, 1.1f), Waveform.Triangle)
        .WithEnvelope(Envelope.Swell(1.1f, 0.9f) * Envelope.Lfo(0.6f, 0.4f, 14f)).Normalize(0.16f);

    private static AudioBuffer Rack(int take) =>
        (Click(take, 2200f) + Click(take + 2, 1500f).Delay(0.13f)).Normalize(0.45f);

    private static AudioBuffer Click(int seed, float pitch) =>
        MoveSounds.Scrape(seed, pitch, 0.03f) * 2f + MoveSounds.Knock(pitch / 4f, 0.04f);

    private static AudioBuffer Clang(int take)
    {
        var ring = AudioBuffer.FmTone(0.4f, 410f + 35f * take, 2.76f, Envelope.AttackDecay(0.001f, 0.5f) * 4f);
        return (ring.WithEnvelope(Envelope.AttackDecay(0.001f, 0.4f)) + MoveSounds.Scrape(take, 3200f, 0.02f)).Normalize(0.55f);
    }
}
