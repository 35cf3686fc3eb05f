using System.Numerics;

namespace Skyline.Units.Presets;

/// <summary>More damage for more attack power.</summary>
public sealed class FocusMultiplication
{
    public float Multiplication { get; init; } = 1.1f;

    /// <summary>A range of attack power as fractions of 100; the lower bound is exclusive.</summary>
    public Vector2 FocusBordes { get; init; }
}
