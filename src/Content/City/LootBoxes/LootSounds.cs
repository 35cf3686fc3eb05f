using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.City.LootBoxes;

/// <summary>The sounds of chests, graffiti and hero sense.</summary>
[SoundBank]
internal static class LootSounds
{
    public static readonly SoundDefinition ChestOpens = new(1, static _ =>
        (Hiss(0.07f, 700f) + Bell(784f).Delay(0.08f) + Bell(988f).Delay(0.16f) + Bell(1175f).Delay(0.24f) + Bell(1568f).Delay(0.32f))
        .Normalize(0.4f))
    {
        IsSpatial = false,
    };

    public static readonly SoundDefinition SprayPaint = new(1, static _ =>
        (Hiss(0.22f, 6000f) + Hiss(0.45f, 5200f).Delay(0.22f) + Bell(1175f).Delay(0.6f) * 0.6f).Normalize(0.3f))
    {
        IsSpatial = false,
    };

    public static readonly SoundDefinition SenseScan = new(1, static _ =>
        (Bell(330f) + Bell(660f).Delay(0.05f) + Bell(660f).Delay(0.35f) * 0.4f + Bell(660f).Delay(0.65f) * 0.15f).Normalize(0.3f))
    {
        IsSpatial = false,
    };

    private static AudioBuffer Hiss(float seconds, float pitch) =>
        AudioBuffer.Noise(seconds, seed: 7).BandPass(pitch).WithEnvelope(Envelope.AttackDecay(0.01f, seconds));

    private static AudioBuffer Bell(float pitch) =>
        AudioBuffer.FmTone(0.6f, pitch, 2f, Envelope.AttackDecay(0.002f, 0.2f) * 0.5f).WithEnvelope(Envelope.AttackDecay(0.004f, 0.6f));
}
