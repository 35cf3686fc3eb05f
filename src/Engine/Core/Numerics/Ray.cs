using System.Numerics;

namespace Skyline.Engine.Core.Numerics;

/// <summary>An origin and a direction, which need not be normalized.</summary>
public record struct Ray(Vector3 Origin, Vector3 Direction)
{
    /// <summary>The point at a distance, in metres.</summary>
    public readonly Vector3 At(float distance) => Origin + Direction.Normalized() * distance;
}
