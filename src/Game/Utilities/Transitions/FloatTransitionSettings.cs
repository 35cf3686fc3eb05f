using Skyline.Engine.Numerics;

namespace Skyline.Utilities.Transitions;

/// <summary>How fast a value changes, by how far what is observed has come.</summary>
public sealed record FloatTransitionSettings(float TransitionAccelerationSpeed, float MaxObservedValue, Curve AccelerationCurve)
{
    /// <summary>What counts as full scale.</summary>
    public float MaxObservedValue { get; set; } = MaxObservedValue;
}
