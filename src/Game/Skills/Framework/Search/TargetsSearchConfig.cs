using Skyline.Engine.Core.Numerics;

namespace Skyline.Skills.Framework.Search;

/// <summary>How much distance and angle count when a target is chosen.</summary>
public sealed class TargetsSearchConfig
{
    public float DistanceFactor { get; init; }

    /// <summary>From the angle, as a share of the widest, to its weight.</summary>
    public Curve AngleFactor { get; init; } = new();

    public ForwardVectorType ForwardType { get; init; }
}
