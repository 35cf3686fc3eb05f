using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Missions.Props;

/// <summary>What a loudspeaker has to say, without the words.</summary>
[SoundBank]
internal static class TiradeSounds
{
    /// <summary>A slogan through a tin horn.</summary>
    public static readonly SoundDefinition TollSlogan = new(3, static take => Slogan(take).Normalize(0.3f));

    /// <summary>The same voice as its current fails.</summary>
    public static readonly SoundDefinition TollLastGasp = new(1, static _ =>
        AudioBuffer.Tone(1.1f, Envelope.Sweep(330f, 55f, 1.1f), Waveform.Saw).BandPass(900f, 2f)
            .WithEnvelope(Envelope.AttackHoldRelease(0.01f, 0.6f, 0.45f)).Normalize(0.4f));

    private static AudioBuffer Slogan(int take)
    {
        var phrase = AudioBuffer.Silence(0.1f);
        for (var i = 0; i < 4; i++)
        {
            var (pitch, length) = (250f + 40f * ((i + take) % 3), i == 3 ? 0.5f : 0.16f);
            phrase += AudioBuffer.Tone(length, Envelope.Sweep(pitch, pitch * 0.9f, length), Waveform.Saw)
                .BandPass(1100f + 150f * i, 2f).WithEnvelope(Envelope.Swell(length, 0.2f)).Delay(i * 0.2f);
        }

        return phrase;
    }
}
