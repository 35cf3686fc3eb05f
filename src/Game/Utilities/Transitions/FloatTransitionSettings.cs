using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Transitions;

/// <summary>How fast a value changes, depending on an observed parameter.</summary>
public sealed record FloatTransitionSettings(float TransitionAccelerationSpeed, float MaxObservedValue, Curve AccelerationCurve)
{
    /// <summary>What counts as full scale.</summary>
    public float MaxObservedValue { get; set; } = MaxObservedValue;
}
