using System.Numerics;

namespace Skyline.Skills.Framework.Search;

/// <summary>A search volume between a near and a far ellipse.</summary>
public sealed class MeshScanVolumeConfig
{
    public SearchDirection Direction { get; init; }

    /// <summary>How far away the near and the far ellipse stand.</summary>
    public Vector2 AvailableDistance { get; init; }

    /// <summary>The corners of each ellipse.</summary>
    public int EllipseSegments { get; init; }

    /// <summary>The radii to the side and upward.</summary>
    public Vector2 CloseEllipse { get; init; }

    /// <inheritdoc cref="CloseEllipse"/>
    public Vector2 FarEllipse { get; init; }
}
