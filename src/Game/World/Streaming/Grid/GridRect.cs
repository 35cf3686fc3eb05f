using System.Numerics;

namespace Skyline.World.Streaming.Grid;

/// <summary>A rectangle on the ground. It excludes its far edges, so that a point lies in only one of two neighbours.</summary>
public readonly record struct GridRect(float X, float Z, float Width, float Depth)
{
    public bool Contains(Vector3 position) => position.X >= X && position.X < X + Width && position.Z >= Z && position.Z < Z + Depth;
}
