using Skyline.Engine.Core.Numerics;
using Skyline.Utilities.Haptics;

namespace Skyline.Combat.Handlers;

/// <summary>How strong a hit vibrates.</summary>
public sealed class HapticEffectSettings
{
    /// <summary>From the damage to a strength between 0 and 1.</summary>
    public Curve DamageAmplitudeCurve { get; init; } = new();

    /// <summary>For damage that has none of its own.</summary>
    public HapticEffectPreset? HapticEffectPreset { get; init; }
}
