using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Bodies;

/// <summary>
/// One shape of a body piece: how it joins those before it and which bones carry it, from the trunk outward.
/// Bones of gear are named by their index in the skeleton.
/// </summary>
public sealed record Volume(Shape Shape, params HumanBone[] Bones)
{
    public Joining Joining { get; init; } = Joining.Add;

    /// <summary>Over what breadth the seam to the others is rounded, in metres.</summary>
    public float Blend { get; init; } = 0.02f;

    /// <summary>Given at the right side (+x) and there again on the left one, carried by the left bones.</summary>
    public bool IsPaired { get; init; }

    /// <summary>All its bones carry it alike (one that is named twice has a double share), instead of one after the other.</summary>
    public bool IsShared { get; init; }

    internal Bounds Bounds
    {
        get
        {
            var (min, max) = Shape.Bounds;
            return IsPaired ? Shape.Bounds.Union(new Bounds(min with { X = -max.X }, max with { X = -min.X })) : Shape.Bounds;
        }
    }

    internal float Distance(Vector3 point) =>
        Shape.Distance(IsPaired ? point with { X = MathF.Abs(point.X) } : point);
}
