using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>Voices, stings and the noises of cutscenes.</summary>
[SoundBank]
internal static class CutsceneSounds
{
    public static readonly SoundDefinition LowVoice = new(3, static take => Murmur(105f, take)) { IsSpatial = false };
    public static readonly SoundDefinition MiddleVoice = new(3, static take => Murmur(175f, take)) { IsSpatial = false };
    public static readonly SoundDefinition HighVoice = new(3, static take => Murmur(270f, take)) { IsSpatial = false };

    /// <summary>Two brass chords under a villain's name.</summary>
    public static readonly SoundDefinition Sting = new(1, static _ =>
        (Chord(0.22f, 147f, 175f, 220f) + Chord(1.1f, 139f, 165f, 208f).Delay(0.2f)).Normalize(0.5f))
    { IsSpatial = false };

    public static readonly SoundDefinition TitleFanfare = new(1, static _ =>
        (Chord(0.2f, 196f, 247f, 294f) + Chord(0.2f, 220f, 262f, 349f).Delay(0.2f) + Chord(0.2f, 247f, 294f, 392f).Delay(0.4f)
            + Chord(1.4f, 131f, 262f, 330f, 392f, 523f).Delay(0.6f)).Normalize(0.5f))
    { IsSpatial = false };

    /// <summary>An old camera's: it opens, and flash powder goes off.</summary>
    public static readonly SoundDefinition Shutter = new(1, static _ =>
        (AudioBuffer.Noise(0.04f, 3).BandPass(3200f, 2f)
            + AudioBuffer.Noise(0.7f, 4).LowPass(2600f).WithEnvelope(Envelope.AttackDecay(0.004f, 0.5f)).Delay(0.06f)).Normalize(0.4f))
    {
        IsSpatial = false,
    };

    public static readonly SoundDefinition PhoneRing = new(
        1, static _ => (Bell() + Bell().Delay(0.55f)).Normalize(0.25f))
    { IsSpatial = false };

    public static readonly SoundDefinition Collapse = new(2, static take => AudioBuffer.Noise(1.8f, take + 40)
        .LowPass(Envelope.Sweep(900f, 90f, 1.8f)).WithEnvelope(Envelope.AttackDecay(0.02f, 1.7f)).Normalize(0.7f))
    { IsSpatial = false };

    public static readonly SoundDefinition Firework = new(3, static take => AudioBuffer.Noise(0.7f, take + 50)
        .BandPass(Envelope.Sweep(700f, 3200f, 0.7f)).WithEnvelope(Envelope.AttackDecay(0.003f, 0.6f))
        .Normalize(0.3f))
    { IsSpatial = false };

    /// <summary>A few wordless syllables that mark the start of a line.</summary>
    private static AudioBuffer Murmur(float pitch, int take)
    {
        var (random, phrase) = (new Random(take + 3), AudioBuffer.Silence(0.1f));
        for (var i = 0; i < 5; i++)
        {
            var tone = pitch * (0.88f + random.NextSingle() * 0.35f);
            phrase += AudioBuffer.Tone(0.11f, Envelope.Sweep(tone, tone * 0.92f, 0.11f), Waveform.Saw)
                .BandPass(450f + random.NextSingle() * 600f, 3f).WithEnvelope(Envelope.Swell(0.11f, 0.3f)).Delay(i * 0.115f);
        }

        return phrase.Normalize(0.16f);
    }

    private static AudioBuffer Chord(float seconds, params float[] pitches) => pitches
        .Select(pitch => AudioBuffer.Tone(seconds, pitch, Waveform.Saw)).Aggregate(static (a, b) => a + b)
        .LowPass(Envelope.Sweep(2200f, 600f, seconds)).WithEnvelope(Envelope.AttackHoldRelease(0.02f, seconds * 0.35f, seconds * 0.55f));

    private static AudioBuffer Bell() =>
        AudioBuffer.Tone(0.4f, Envelope.Lfo(1150f, 140f, 18f)).WithEnvelope(Envelope.AttackHoldRelease(0.01f, 0.3f, 0.08f));
}
