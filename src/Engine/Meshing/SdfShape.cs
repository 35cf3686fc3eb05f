using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>A solid defined by its signed distance: negative inside, positive outside.</summary>
public abstract class SdfShape
{
    public abstract Bounds Bounds { get; }

    /// <summary>Signed distance; exact only near the surface.</summary>
    public abstract float Distance(Vector3 point);
}
