using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Missions.Shared;

/// <summary>The sounds of the radio.</summary>
[SoundBank]
internal static class RadioSounds
{
    /// <summary>Two rising beeps that announce a message.</summary>
    public static readonly SoundDefinition RadioCall = new(1, static _ => (Beep(988f) + Beep(1319f).Delay(0.09f)).Normalize(0.22f))
    {
        IsSpatial = false,
    };

    private static AudioBuffer Beep(float pitch) =>
        AudioBuffer.FmTone(0.12f, pitch, 2f, Envelope.AttackDecay(0.002f, 0.1f) * 0.6f).WithEnvelope(Envelope.AttackDecay(0.004f, 0.12f));
}
