using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Bodies;

/// <summary>A solid told by the distance to its surface: negative inside, positive outside.</summary>
public abstract class Shape
{
    /// <summary>A box that holds the whole solid.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>About how far a point is from the surface; exact where it matters, at the surface itself.</summary>
    public abstract float Distance(Vector3 point);
}
