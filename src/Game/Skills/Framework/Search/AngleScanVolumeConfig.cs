using System.Numerics;

namespace Skyline.Skills.Framework.Search;

/// <summary>A search within an angle to every side.</summary>
public sealed class AngleScanVolumeConfig
{
    /// <summary>The nearest and the farthest.</summary>
    public Vector2 AvailableDistance { get; init; }

    /// <summary>To either side, in degrees.</summary>
    public float HorizontalViewAngle { get; init; }

    /// <inheritdoc cref="HorizontalViewAngle"/>
    public float VerticalViewAngle { get; init; }

    public bool LookBehind { get; init; }
}
