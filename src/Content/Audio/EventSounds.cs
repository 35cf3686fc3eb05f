using Skyline.Engine.Audio.Synthesis;
using static Skyline.Content.Audio.MoveSounds;

namespace Skyline.Content.Audio;

/// <summary>Sounds of falls, breaking props, heals and hero changes.</summary>
internal static class EventSounds
{
    /// <summary>The trunk first, the limbs a moment later.</summary>
    public static AudioBuffer BodyFall(int take)
    {
        var cloth = AudioBuffer.Noise(0.24f, take + 30).BandPass(Envelope.Sweep(900f, 260f, 0.16f), 0.6f)
            .WithEnvelope(Envelope.AttackDecay(0.004f, 0.22f));
        var trunk = Thump(112f - 6f * take, 46f, 0.24f) * 0.8f + Knock(215f, 0.09f) * 0.6f + cloth * 2f;
        var limbs = Knock(300f + 20f * take, 0.05f) * 0.4f + Scrape(take, 1300f, 0.03f) * 0.5f;
        return (trunk.Distort(1.4f) + limbs.Delay(0.08f + 0.01f * take)).Normalize(0.6f);
    }

    /// <summary>A low thump and three descending notes.</summary>
    public static AudioBuffer HeroDown() =>
        (Thump(90f, 34f, 0.9f) + Notes(0.17f, 0.9f, 294f, 233f, 147f) * 0.5f).WithReverb(new Reverb(0.9f, 0.5f, 0.25f)).Normalize(0.7f);

    public static AudioBuffer HeroChange()
    {
        var puff = AudioBuffer.Noise(0.3f, 50).BandPass(Envelope.Sweep(500f, 3200f, 0.25f), 0.9f).WithEnvelope(Envelope.Swell(0.3f, 0.2f));
        return (puff * 2f + Thump(170f, 80f, 0.1f) * 0.5f + Notes(0.07f, 0.4f, 587f, 880f).Delay(0.06f) * 0.4f).Normalize(0.5f);
    }

    /// <summary>A heavy strike over a boom that rolls away through the streets.</summary>
    public static AudioBuffer FinalBlow(int take) =>
        (FightSounds.HeavyStrike(take) * 1.2f + Thump(105f, 42f, 0.8f) * 1.4f)
        .WithReverb(new Reverb(0.9f, 0.5f, 0.3f)).HighPass(35f).Normalize(0.9f);

    public static AudioBuffer Heal() =>
        Notes(0.075f, 0.55f, 440f, 587f, 740f, 880f).WithReverb(new Reverb(0.5f, 0.5f, 0.2f)).Normalize(0.35f);

    /// <summary>Boards crack and clatter down.</summary>
    public static AudioBuffer Splinter(int take)
    {
        var sound = (Scrape(take + 60, 1700f, 0.07f) * 2f + Knock(310f, 0.1f) + Thump(150f, 70f, 0.12f) * 0.6f).Distort(2f);
        for (var board = 0; board < 5; board++)
        {
            var pitch = 420f + 130f * ((board * 3 + take) % 5);
            sound += (Knock(pitch, 0.05f) * (0.5f - 0.07f * board)).Delay(0.05f + 0.045f * board * (1f + 0.3f * board));
        }

        return (sound + Crumbs(take + 64, 10, 0.5f) * 0.4f).Normalize(0.7f);
    }

    private static AudioBuffer Notes(float apart, float fade, params float[] pitches) => pitches
        .Select((pitch, i) => AudioBuffer.FmTone(fade, pitch, 2f, Envelope.AttackDecay(0.002f, fade))
            .WithEnvelope(Envelope.AttackDecay(0.004f, fade)).Delay(i * apart))
        .Aggregate(static (all, note) => all + note);
}
