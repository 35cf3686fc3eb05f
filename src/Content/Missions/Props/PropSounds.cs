using Skyline.Content.Audio;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Missions.Props;

/// <summary>The sounds of things that dress missions.</summary>
[SoundBank]
internal static class PropSounds
{
    /// <summary>One low stroke that hums on.</summary>
    public static readonly SoundDefinition TempleBell = new(1, static _ => (
        AudioBuffer.FmTone(1.95f, 104f, 1.41f, Envelope.AttackDecay(0.002f, 1.4f) * 2.2f).WithEnvelope(Envelope.AttackDecay(0.004f, 2f))
        + AudioBuffer.FmTone(1.6f, 209f, 2.76f, Envelope.AttackDecay(0.002f, 0.8f)).WithEnvelope(Envelope.AttackDecay(0.002f, 1.5f)) * 0.4f)
        .Normalize(0.5f));

    /// <summary>A villain's laugh, through a tin horn; the second take ends in a cough.</summary>
    public static readonly SoundDefinition RehearsedLaugh = new(2, static take => Enumerable.Range(0, 5)
        .Select(ha => take == 1 && ha > 2
            ? AudioBuffer.Noise(0.12f, ha).BandPass(900f, 1.2f).WithEnvelope(Envelope.AttackDecay(0.01f, 0.12f)).Delay(0.15f + ha * 0.26f)
            : EnemySounds.Voice(ha, 210f - 12f * ha, 150f - 10f * ha, vowel: 800f, seconds: 0.2f).Delay(ha * 0.26f))
        .Aggregate(static (laugh, ha) => laugh + ha).BandPass(1300f, 1.2f).Distort(3f).Normalize(0.5f));
}
