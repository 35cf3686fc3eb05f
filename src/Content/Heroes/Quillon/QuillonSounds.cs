using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Heroes.Quillon;

/// <summary>The sounds of Quillon's gloves and of his pace bike.</summary>
[SoundBank]
public static class QuillonSounds
{
    public static readonly SoundDefinition SparkShot = new(3, static take => Buzz(take, 0.14f, 1500f, 380f).Normalize(0.35f));

    public static readonly SoundDefinition SparkHit =
        new(3, static take => (Buzz(take, 0.22f, 240f, 130f) + MoveSounds.Thump(210f, 70f, 0.1f)).Normalize(0.55f));

    public static readonly SoundDefinition SparkCharge = new(1, static take => Buzz(take, 0.4f, 140f, 1100f).Normalize(0.4f));

    public static readonly SoundDefinition SparkBurst =
        new(2, static take => (Buzz(take, 0.55f, 420f, 60f) + MoveSounds.Thump(130f, 40f, 0.4f) * 1.5f).Normalize(0.75f));

    public static readonly SoundDefinition BikeWhistle = new(1, static _ =>
        AudioBuffer.Tone(0.3f, Envelope.Sweep(1700f, 2700f, 0.2f)).WithEnvelope(Envelope.Swell(0.3f, 0.6f)).Normalize(0.3f));

    public static readonly SoundDefinition BikeMotor = new(1, static _ =>
        AudioBuffer.FmTone(0.9f, Envelope.Sweep(70f, 240f, 0.7f), 0.5f, 4f).Distort(2f).LowPass(1800f)
            .WithEnvelope(Envelope.Swell(0.9f, 0.5f)).Normalize(0.25f));

    private static AudioBuffer Buzz(int take, float seconds, float from, float to) =>
        (AudioBuffer.FmTone(seconds, Envelope.Sweep(from * (1f + 0.08f * take), to, seconds), 1.41f, 5f)
            + AudioBuffer.Noise(seconds, take + 31).HighPass(3200f).WithEnvelope(Envelope.Lfo(0.4f, 0.4f, 55f)))
        .WithEnvelope(Envelope.AttackDecay(0.004f, seconds));
}
