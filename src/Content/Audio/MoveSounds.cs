using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Audio;

/// <summary>Footsteps, jumps, landings and wind.</summary>
internal static class MoveSounds
{
    public static AudioBuffer Step(int take)
    {
        var heel = Thump(130f, 65f, 0.06f) * 0.35f + Knock(340f + 15f * take, 0.035f) * 0.45f + Scrape(take, 2300f, 0.014f);
        var grit = AudioBuffer.Noise(0.12f, take + 20).BandPass(Envelope.Sweep(1900f, 700f, 0.1f), 0.8f)
            .WithEnvelope(Envelope.Swell(0.11f, 0.25f)) * 0.6f;
        var toe = Knock(420f, 0.02f) * 0.25f + Scrape(take + 40, 3100f, 0.01f) * 0.6f;
        return (heel + grit.Delay(0.01f) + toe.Delay(0.055f + 0.006f * take)).Normalize(0.4f);
    }

    public static AudioBuffer Jump(int take)
    {
        var push = Thump(150f, 70f, 0.08f) * 0.4f + Knock(300f, 0.04f) * 0.4f + Scrape(take, 1500f, 0.03f) * 0.8f;
        var cloth = AudioBuffer.Noise(0.42f, take + 10).BandPass(Envelope.Sweep(350f, 1300f, 0.3f), 0.9f)
            .WithEnvelope(Envelope.Swell(0.42f, 0.3f));
        return (push + cloth.Delay(0.02f) * 0.8f).Normalize(0.55f);
    }

    public static AudioBuffer Land(int take)
    {
        var body = Thump(125f, 55f, 0.16f) * 0.6f + Knock(260f - 12f * take, 0.07f) * 0.6f
            + AudioBuffer.Noise(0.18f, take).BandPass(Envelope.Sweep(1400f, 350f, 0.12f), 0.6f)
                .WithEnvelope(Envelope.AttackDecay(0.002f, 0.16f)) * 1.6f;
        var soles = Scrape(take + 5, 2000f, 0.02f) + (Scrape(take + 6, 2600f, 0.015f) * 0.8f).Delay(0.028f);
        return (body + soles + Crumbs(take, 7, 0.3f) * 0.4f).Normalize(0.6f);
    }

    public static AudioBuffer HeavyLand(int take)
    {
        var body = Thump(105f, 38f, 0.5f) * 0.8f + Knock(210f, 0.14f) * 0.8f
            + AudioBuffer.Noise(0.45f, take).BandPass(Envelope.Sweep(1700f, 220f, 0.3f), 0.5f)
                .WithEnvelope(Envelope.AttackDecay(0.001f, 0.42f)) * 2.4f;
        return (body.Distort(1.8f) + Crumbs(take, 24, 0.8f) * 0.5f).WithReverb(new Reverb(0.7f, 0.5f, 0.18f)).Normalize(0.7f);
    }

    public static AudioBuffer Whoosh(int take)
    {
        var seconds = 0.5f + 0.06f * take;
        var peak = 0.42f + 0.04f * take;
        var air = AudioBuffer.Noise(seconds, take + 1).BandPass(Envelope.Swell(seconds, peak) * 1300f, 1.6f);
        var body = AudioBuffer.Noise(seconds, take + 9).BandPass(Envelope.Swell(seconds, peak) * 480f, 1f);
        return ((air + body * 1.1f).WithEnvelope(Envelope.Swell(seconds, peak))).Normalize(0.55f);
    }

    /// <summary>A low thump with falling pitch.</summary>
    internal static AudioBuffer Thump(float from, float to, float fade) =>
        AudioBuffer.Tone(fade, Envelope.Sweep(from, to, fade * 0.6f)).WithEnvelope(Envelope.AttackDecay(0.002f, fade));

    /// <summary>The mid range of an impact, audible on small speakers.</summary>
    internal static AudioBuffer Knock(float pitch, float fade) =>
        AudioBuffer.Tone(fade, Envelope.Sweep(pitch, pitch * 0.6f, fade), Waveform.Triangle)
            .WithEnvelope(Envelope.AttackDecay(0.001f, fade));

    /// <summary>A short, dry noise burst.</summary>
    internal static AudioBuffer Scrape(int seed, float pitch, float fade) =>
        AudioBuffer.Noise(fade * 1.5f, seed).BandPass(pitch, 0.9f).WithEnvelope(Envelope.AttackDecay(0.0005f, fade * 1.5f));

    /// <summary>Scattering gravel.</summary>
    internal static AudioBuffer Crumbs(int seed, int count, float seconds)
    {
        var random = new Random(seed);
        var crumbs = AudioBuffer.Silence(seconds);
        for (var i = 0; i < count; i++)
        {
            var late = random.NextSingle() * random.NextSingle();
            crumbs += (Scrape(seed * 100 + i, 1800f + 3500f * random.NextSingle(), 0.012f) * (1f - late))
                .Delay(0.03f + late * (seconds - 0.06f));
        }

        return crumbs;
    }
}
