using Skyline.Engine.Sound.Synthesis;

namespace Skyline.Content.Sounds;

/// <summary>Footsteps, jumps, landings and wind.</summary>
internal static class MoveSounds
{
    public static Tape Step(int take)
    {
        var heel = Thump(130f, 65f, 0.06f) * 0.35f + Knock(340f + 15f * take, 0.035f) * 0.45f + Scrape(take, 2300f, 0.014f);
        var grit = Tape.Noise(0.12f, take + 20).BandPass(Control.Slide(1900f, 700f, 0.1f), 0.8f).Shaped(Control.Swell(0.11f, 0.25f)) * 0.6f;
        var toe = Knock(420f, 0.02f) * 0.25f + Scrape(take + 40, 3100f, 0.01f) * 0.6f;
        return (heel + grit.After(0.01f) + toe.After(0.055f + 0.006f * take)).Finished(0.4f);
    }

    public static Tape Jump(int take)
    {
        var push = Thump(150f, 70f, 0.08f) * 0.4f + Knock(300f, 0.04f) * 0.4f + Scrape(take, 1500f, 0.03f) * 0.8f;
        var cloth = Tape.Noise(0.42f, take + 10).BandPass(Control.Slide(350f, 1300f, 0.3f), 0.9f).Shaped(Control.Swell(0.42f, 0.3f));
        return (push + cloth.After(0.02f) * 0.8f).Finished(0.55f);
    }

    public static Tape Land(int take)
    {
        var body = Thump(125f, 55f, 0.16f) * 0.6f + Knock(260f - 12f * take, 0.07f) * 0.6f
            + Tape.Noise(0.18f, take).BandPass(Control.Slide(1400f, 350f, 0.12f), 0.6f).Shaped(Control.Hit(0.002f, 0.16f)) * 1.6f;
        var soles = Scrape(take + 5, 2000f, 0.02f) + (Scrape(take + 6, 2600f, 0.015f) * 0.8f).After(0.028f);
        return (body + soles + Crumbs(take, 7, 0.3f) * 0.4f).Finished(0.6f);
    }

    public static Tape HeavyLand(int take)
    {
        var body = Thump(105f, 38f, 0.5f) * 0.8f + Knock(210f, 0.14f) * 0.8f
            + Tape.Noise(0.45f, take).BandPass(Control.Slide(1700f, 220f, 0.3f), 0.5f).Shaped(Control.Hit(0.001f, 0.42f)) * 2.4f;
        return (body.Driven(1.8f) + Crumbs(take, 24, 0.8f) * 0.5f).In(new Room(0.7f, 0.5f, 0.18f)).Finished(0.7f);
    }

    public static Tape Whoosh(int take)
    {
        var seconds = 0.5f + 0.06f * take;
        var peak = 0.42f + 0.04f * take;
        var air = Tape.Noise(seconds, take + 1).BandPass(Control.Swell(seconds, peak) * 1300f, 1.6f);
        var body = Tape.Noise(seconds, take + 9).BandPass(Control.Swell(seconds, peak) * 480f, 1f);
        return ((air + body * 1.1f).Shaped(Control.Swell(seconds, peak))).Finished(0.55f);
    }

    /// <summary>A low thump with falling pitch.</summary>
    internal static Tape Thump(float from, float to, float fade) =>
        Tape.Tone(fade, Control.Slide(from, to, fade * 0.6f)).Shaped(Control.Hit(0.002f, fade));

    /// <summary>The mid range of an impact, audible on small speakers.</summary>
    internal static Tape Knock(float pitch, float fade) =>
        Tape.Tone(fade, Control.Slide(pitch, pitch * 0.6f, fade), WaveShape.Triangle).Shaped(Control.Hit(0.001f, fade));

    /// <summary>A short, dry noise burst.</summary>
    internal static Tape Scrape(int seed, float pitch, float fade) =>
        Tape.Noise(fade * 1.5f, seed).BandPass(pitch, 0.9f).Shaped(Control.Hit(0.0005f, fade * 1.5f));

    /// <summary>Scattering gravel.</summary>
    internal static Tape Crumbs(int seed, int count, float seconds)
    {
        var dice = new Random(seed);
        var crumbs = Tape.Silence(seconds);
        for (var i = 0; i < count; i++)
        {
            var late = dice.NextSingle() * dice.NextSingle();
            crumbs += (Scrape(seed * 100 + i, 1800f + 3500f * dice.NextSingle(), 0.012f) * (1f - late)).After(0.03f + late * (seconds - 0.06f));
        }

        return crumbs;
    }
}
