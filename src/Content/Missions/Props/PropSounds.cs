using Skyline.Content.Audio;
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
}
