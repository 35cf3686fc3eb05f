/*
 * Synthesises the electric sting that CanalWall.CreateDamage puts into its damage effects, with a
 * pitch that rises by 14 for each take.
 */
using Skyline.Content.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.City.Districts;

/// <summary>The sounds of the canal wall.</summary>
[SoundBank]
internal static class WallSounds
{
    public static readonly SoundDefinition FenceShock = new(2, static take => AudioBuffer
        .FmTone(0.22f, 110f + take * 14f, 7.03f, Envelope.AttackDecay(0.002f, 0.2f) * 9f)
        .WithEnvelope(Envelope.AttackDecay(0.003f, 0.2f))
        .Normalize(0.4f));
}
