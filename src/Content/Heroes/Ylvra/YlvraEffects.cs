using Skyline.Content.Audio;
using Skyline.Content.Effects;
using Skyline.Engine.Audio.Synthesis;
using Skyline.Engine.Core.Numerics;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Ylvra;

/// <summary>The colour of Ylvra's ribbons, and the puff in which she comes and goes.</summary>
[SoundBank]
public static class YlvraEffects
{
    public const string Puff = "ylvraPuff";

    public static readonly Color Coral = Color.Hex(0xFF6652);
    public static readonly Color Gold = Color.Hex(0xFFC548);
    public static readonly Gradient Silk = new((0f, Gold), (0.15f, Coral), (1f, Color.Hex(0xFF5C9A)));

    /// <summary>The crack of a cloth that is flicked.</summary>
    public static readonly SoundDefinition SilkSnap = new(3, static take =>
        (AudioBuffer.Noise(0.16f, take + 30).BandPass(Envelope.Sweep(500f, 2600f + 200f * take, 0.09f), 1.4f)
            .WithEnvelope(Envelope.Swell(0.13f, 0.75f)) + MoveSounds.Scrape(take + 7, 3400f, 0.03f).Delay(0.1f)).Normalize(0.5f));

    /// <summary>A puff of air and a glissando of small bells.</summary>
    public static readonly SoundDefinition StageTrick = new(2, static take => Enumerable.Range(0, 4)
        .Select(i => AudioBuffer.Tone(0.25f, (1050f + 130f * take) * MathF.Pow(1.26f, i)).WithEnvelope(Envelope.AttackDecay(0.003f, 0.25f))
            .Delay(0.035f * i) * 0.3f)
        .Aggregate(MoveSounds.Scrape(take, 700f, 0.18f), static (mix, bell) => mix + bell)
        .Normalize(0.45f));

    public static PoolableElementContainer CreatePuff() => GameEffects.Pooled(
        Puff,
        [
            DustParticles.Cloud(14, 2.5f) with
            {
                Size = (0.6f, 1.1f), Radius = 0.5f, Wind = Maths.Up * 12f, Colors = BurstParticles.Fading(Color.Hex(0xB48CFF)),
            },
            ImpactParticles.Chips(12, Color.Hex(0xFFF6E6)) with { Size = (0.18f, 0.26f), Gravity = -3f, Drag = 3f },
            ImpactParticles.Chips(12, Coral) with { Size = (0.18f, 0.26f), Gravity = -3f, Drag = 3f },
            BurstParticles.Stars(Gold, 10, 7f),
        ],
        StageTrick);
}
