using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>The sounds of deliveries.</summary>
[SoundBank]
internal static class DeliverySounds
{
    /// <summary>A bicycle bell's quick rising third.</summary>
    public static readonly SoundDefinition CheckpointChime = new(1, static _ => (Bell(1568f) + Bell(1976f).Delay(0.07f)).Normalize(0.35f))
    {
        IsSpatial = false,
    };

    private static AudioBuffer Bell(float pitch) =>
        AudioBuffer.FmTone(0.5f, pitch, 2.76f, Envelope.AttackDecay(0.001f, 0.2f)).WithEnvelope(Envelope.AttackDecay(0.002f, 0.45f));
}
