using Skyline.Engine.Sound.Synthesis;
using static Skyline.Content.Sounds.MoveSounds;

namespace Skyline.Content.Sounds;

/// <summary>Sounds of punches, kicks and webs.</summary>
internal static class FightSounds
{
    /// <summary>A limb cuts the air.</summary>
    public static Tape Swish(int take)
    {
        var swell = Control.Swell(0.18f, 0.55f);
        return Tape.Noise(0.18f, take + 20).BandPass(swell * (1700f + 180f * take), 1.4f).Shaped(swell).Finished(0.3f);
    }

    public static Tape LightStrike(int take)
    {
        var pitch = 1f + 0.07f * take;
        var smack = Tape.Noise(0.1f, take).BandPass(Control.Slide(1900f * pitch, 650f, 0.06f), 0.7f).Shaped(Control.Hit(0.001f, 0.09f));
        var body = Thump(200f * pitch, 90f, 0.1f) * 0.6f + Knock(430f * pitch, 0.06f) * 0.8f;
        return ((smack * 2.4f + body).Driven(1.8f) + Scrape(take + 3, 4200f, 0.006f) * 0.4f).Finished(0.6f);
    }

    public static Tape HeavyStrike(int take)
    {
        var pitch = 1f + 0.06f * take;
        var smack = Tape.Noise(0.22f, take + 7).BandPass(Control.Slide(1500f * pitch, 340f, 0.12f), 0.6f).Shaped(Control.Hit(0.001f, 0.2f));
        var body = Thump(165f * pitch, 48f, 0.3f) * 0.9f + Knock(290f * pitch, 0.12f) * 0.9f;
        var crunch = Crumbs(take + 11, 9, 0.12f) * 0.6f;
        return ((smack * 2.8f + body).Driven(2.2f) + crunch).In(new Room(0.45f, 0.6f, 0.14f)).Finished(0.8f);
    }

    /// <summary>A puff of compressed air and the whine of the reel.</summary>
    public static Tape StrandShot(int take)
    {
        var puff = Tape.Noise(0.08f, take).BandPass(Control.Slide(2600f, 1200f, 0.05f), 0.6f).Shaped(Control.Hit(0.001f, 0.07f))
            + Knock(380f, 0.05f) * 0.7f;
        var line = Tape.Noise(0.34f, take + 4).BandPass(Control.Slide(1400f, 4600f, 0.22f), 5f).Shaped(Control.Swell(0.32f, 0.25f)) * 4f;
        var twang = Tape.String(0.35f, 233f + 14f * take, 0.6f, take).Shaped(Control.Hit(0.004f, 0.3f)) * 1.4f;
        return (puff + line.After(0.012f) + twang.After(0.02f)).Finished(0.35f);
    }

    /// <summary>The web attaches and snaps tight.</summary>
    public static Tape StrandHold(int take)
    {
        var snap = Scrape(take, 2700f, 0.02f) + Thump(260f, 120f, 0.06f) * 0.8f;
        var hum = Tape.String(0.6f, 98f + 7f * take, 0.75f, take + 2).Shaped(Control.Hit(0.002f, 0.55f) * Control.Wobble(0.85f, 0.15f, 11f));
        return (snap * 0.7f + hum * 2.5f).Finished(0.4f);
    }
}
