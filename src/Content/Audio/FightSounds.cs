using Skyline.Engine.Audio.Synthesis;
using static Skyline.Content.Audio.MoveSounds;

namespace Skyline.Content.Audio;

/// <summary>Sounds of punches, kicks and webs.</summary>
internal static class FightSounds
{
    /// <summary>A limb cuts the air.</summary>
    public static AudioBuffer Swish(int take)
    {
        var swell = Envelope.Swell(0.18f, 0.55f);
        return AudioBuffer.Noise(0.18f, take + 20).BandPass(swell * (1700f + 180f * take), 1.4f).WithEnvelope(swell).Normalize(0.3f);
    }

    public static AudioBuffer LightStrike(int take)
    {
        var pitch = 1f + 0.07f * take;
        var smack = AudioBuffer.Noise(0.1f, take).BandPass(Envelope.Sweep(1900f * pitch, 650f, 0.06f), 0.7f)
            .WithEnvelope(Envelope.AttackDecay(0.001f, 0.09f));
        var body = Thump(200f * pitch, 90f, 0.1f) * 0.6f + Knock(430f * pitch, 0.06f) * 0.8f;
        return ((smack * 2.4f + body).Distort(1.8f) + Scrape(take + 3, 4200f, 0.006f) * 0.4f).Normalize(0.6f);
    }

    public static AudioBuffer HeavyStrike(int take)
    {
        var pitch = 1f + 0.06f * take;
        var smack = AudioBuffer.Noise(0.22f, take + 7).BandPass(Envelope.Sweep(1500f * pitch, 340f, 0.12f), 0.6f)
            .WithEnvelope(Envelope.AttackDecay(0.001f, 0.2f));
        var body = Thump(165f * pitch, 48f, 0.3f) * 0.9f + Knock(290f * pitch, 0.12f) * 0.9f;
        var crunch = Crumbs(take + 11, 9, 0.12f) * 0.6f;
        return ((smack * 2.8f + body).Distort(2.2f) + crunch).WithReverb(new Reverb(0.45f, 0.6f, 0.14f)).Normalize(0.8f);
    }

    /// <summary>A puff of compressed air and the whine of the reel.</summary>
    public static AudioBuffer WebShot(int take)
    {
        var puff = AudioBuffer.Noise(0.08f, take).BandPass(Envelope.Sweep(2600f, 1200f, 0.05f), 0.6f)
            .WithEnvelope(Envelope.AttackDecay(0.001f, 0.07f))
            + Knock(380f, 0.05f) * 0.7f;
        var line = AudioBuffer.Noise(0.34f, take + 4).BandPass(Envelope.Sweep(1400f, 4600f, 0.22f), 5f)
            .WithEnvelope(Envelope.Swell(0.32f, 0.25f)) * 4f;
        var twang = AudioBuffer.Pluck(0.35f, 233f + 14f * take, 0.6f, take).WithEnvelope(Envelope.AttackDecay(0.004f, 0.3f)) * 1.4f;
        return (puff + line.Delay(0.012f) + twang.Delay(0.02f)).Normalize(0.35f);
    }

    /// <summary>The web attaches and snaps tight.</summary>
    public static AudioBuffer WebAttach(int take)
    {
        var snap = Scrape(take, 2700f, 0.02f) + Thump(260f, 120f, 0.06f) * 0.8f;
        var hum = AudioBuffer.Pluck(0.6f, 98f + 7f * take, 0.75f, take + 2).WithEnvelope(
            Envelope.AttackDecay(0.002f, 0.55f) * Envelope.Lfo(0.85f, 0.15f, 11f));
        return (snap * 0.7f + hum * 2.5f).Normalize(0.4f);
    }
}
