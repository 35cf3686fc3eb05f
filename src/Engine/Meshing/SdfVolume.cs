using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>
/// One shape of a body piece, with its boolean operation and the bones that skin it, from the torso outward. Gear bones are given by their
/// skeleton index.
/// </summary>
public sealed record SdfVolume(SdfShape Shape, params HumanBone[] Bones)
{
    public CsgOperation Operation { get; init; } = CsgOperation.Union;

    /// <summary>Radius of the smooth blend with other volumes, in metres.</summary>
    public float Blend { get; init; } = 0.02f;

    /// <summary>Defined on the right side (+x) and mirrored to the left bones.</summary>
    public bool IsMirrored { get; init; }

    /// <summary>Weights all its bones equally (repeat one for a double share) instead of along the chain.</summary>
    public bool IsShared { get; init; }

    /// <summary>The colour of its surface, for pieces that are painted by their volumes.</summary>
    public Color? Color { get; init; }

    internal Bounds Bounds
    {
        get
        {
            var (min, max) = Shape.Bounds;
            return IsMirrored ? Shape.Bounds.Union(new Bounds(min with { X = -max.X }, max with { X = -min.X })) : Shape.Bounds;
        }
    }

    public float Distance(Vector3 point) =>
        Shape.Distance(IsMirrored ? point with { X = MathF.Abs(point.X) } : point);
}
