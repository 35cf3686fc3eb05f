using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Ui.Rewards;

/// <summary>The sounds of winning and collecting.</summary>
[SoundBank]
public static class RewardSounds
{
    public static readonly SoundDefinition Coin = new(4, Clink) { IsSpatial = false };

    public static readonly SoundDefinition Reveal = new(1, _ => Sparkle()) { IsSpatial = false };

    public static readonly SoundDefinition Fanfare = new(1, _ => Triumph()) { IsSpatial = false };

    public static readonly SoundDefinition Setback = new(1, _ => Sag()) { IsSpatial = false };

    public static readonly SoundDefinition NewsJingle = new(1, _ => Chimes()) { IsSpatial = false };

    public static readonly SoundDefinition Alarm = new(1, _ => Ring()) { IsSpatial = false };

    private static AudioBuffer Ring() => Run(0.06f, pitch => Bell(pitch, 0.2f), 1568f, 1397f, 1568f, 1397f, 1568f, 1397f).Normalize(0.18f);

    private static AudioBuffer Clink(int take) =>
        (Bell(1760f + 110f * take, 0.1f) + Bell(2640f + 165f * take, 0.16f).Delay(0.03f)).Normalize(0.13f);

    private static AudioBuffer Sparkle() => Run(0.05f, pitch => Bell(pitch, 0.4f), 880f, 1109f, 1319f, 1760f).Normalize(0.32f);

    private static AudioBuffer Triumph()
    {
        var chord = Run(0.012f, pitch => Brass(pitch, 1.3f), 147f, 294f, 587f, 740f, 880f) * 0.6f + Sparkle();
        return (Run(0.1f, pitch => Brass(pitch, 0.2f), 440f, 494f, 554f) + chord.Delay(0.3f))
            .WithReverb(new Reverb(0.9f, 0.5f, 0.25f)).Normalize(0.55f);
    }

    private static AudioBuffer Sag() => Run(0.2f, pitch => Brass(pitch, 0.6f), 294f, 262f, 196f).Normalize(0.4f);

    private static AudioBuffer Chimes() => Run(0.13f, pitch => Bell(pitch, 0.6f), 587f, 587f, 784f, 659f, 988f).Normalize(0.35f);

    private static AudioBuffer Bell(float pitch, float fade) =>
        AudioBuffer.FmTone(fade, pitch, 3.5f, Envelope.AttackDecay(0.001f, fade * 0.4f)).WithEnvelope(Envelope.AttackDecay(0.002f, fade));

    private static AudioBuffer Brass(float pitch, float fade) =>
        AudioBuffer.FmTone(fade, pitch, 1f, Envelope.AttackDecay(0.03f, fade) * 3f).HighPass(90f)
            .WithEnvelope(Envelope.AttackDecay(0.015f, fade));

    private static AudioBuffer Run(float apart, Func<float, AudioBuffer> voice, params float[] pitches) =>
        pitches.Select((pitch, i) => voice(pitch).Delay(i * apart)).Aggregate(static (all, note) => all + note);
}
