using System.Numerics;

namespace Skyline.Units.Presets;

/// <summary>How a hero stands in a menu.</summary>
public sealed class UnitStandAnimationConfig
{
    public int Idle { get; init; }

    public Vector3 StandScale { get; init; } = Vector3.One;

    /// <summary>Degrees.</summary>
    public Vector3 StandRotation { get; init; }

    public Vector3 StandPosition { get; init; }

    /// <summary>Nothing reads it.</summary>
    public float StandRotationAxisOffset { get; init; }
}
