using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Presentation.Links;

/// <summary>The appearance of a cable between two objects.</summary>
public sealed class VisualLinkConfig
{
    /// <summary>Width in metres from the start (0) to the end (1).</summary>
    public required Curve WidthCurve { get; init; }

    /// <summary>Its "Tint" and "Glow" colour the line.</summary>
    public required Material Material { get; init; }

    /// <summary>The number of points; at least 2.</summary>
    public int LineCount { get; init; } = 2;

    /// <summary>Metres by which the middle is raised; negative values sag.</summary>
    public float Amplitude { get; init; }

    /// <summary>Seconds in which the link grows, and shrinks.</summary>
    public float StartEffectDuration { get; init; }
}
