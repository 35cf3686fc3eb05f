using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Ui.Hud.Messages;

/// <summary>The style and flight of one kind of combat message. Curves and gradients run over its normalized lifetime.</summary>
public sealed record MessageViewSettings
{
    public required Gradient TextColor { get; init; }

    /// <summary>A format for the value if it contains {0}, else a phrase key.</summary>
    public string MessageFormat { get; init; } = "{0}";

    /// <summary>The range of seconds that a label lives.</summary>
    public Vector2 Lifetime { get; init; }

    /// <summary>The scale where <see cref="SizeCurve"/> is 0 and where it is 1.</summary>
    public Vector2 Size { get; init; }

    /// <summary>The range of the final roll, in degrees.</summary>
    public Vector2 Rotation { get; init; }

    /// <summary>Two ranges in metres: the flight along the hit direction (x, y) and the rise (z, w).</summary>
    public Vector4 MoveOffset { get; init; }

    /// <summary>Two equally likely ranges of degrees, (x, y) and (z, w), by which the flight turns away from the hit direction.</summary>
    public Vector4 MoveHorizontalRotations { get; init; }

    public required Curve SizeCurve { get; init; }

    public required Curve MoveCurve { get; init; }

    public required Curve RotateCurve { get; init; }
}
