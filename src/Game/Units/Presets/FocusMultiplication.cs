using System.Numerics;

namespace Skyline.Units.Presets;

/// <summary>More damage for more attack power.</summary>
public sealed class FocusMultiplication
{
    public float Multiplication { get; init; } = 1.1f;

    /// <summary>The two ends of a range of attack power, as shares of 100; the lower one lies outside.</summary>
    public Vector2 FocusBordes { get; init; }
}
