using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>An axis-aligned rectangle on the ground, in metres.</summary>
public readonly record struct Area(float MinX, float MinZ, float MaxX, float MaxZ)
{
    public float Width => MaxX - MinX;

    public float Depth => MaxZ - MinZ;

    /// <summary>The centre, as x and z.</summary>
    public Vector2 Center => new((MinX + MaxX) * 0.5f, (MinZ + MaxZ) * 0.5f);

    public static Area Around(Vector2 center, float width, float depth) =>
        new(center.X - width * 0.5f, center.Y - depth * 0.5f, center.X + width * 0.5f, center.Y + depth * 0.5f);

    public bool Contains(Vector2 point) => point.X >= MinX && point.X < MaxX && point.Y >= MinZ && point.Y < MaxZ;

    public bool Overlaps(Area other) => MinX < other.MaxX && other.MinX < MaxX && MinZ < other.MaxZ && other.MinZ < MaxZ;

    /// <summary>The area without a margin on every side.</summary>
    public Area Shrunk(float by) => new(MinX + by, MinZ + by, MaxX - by, MaxZ - by);

    /// <summary>Cuts the area in two, across its longer side, with a gap between the halves.</summary>
    public (Area First, Area Second) Split(float share, float gap = 0f) => Width >= Depth
        ? (this with { MaxX = MinX + (Width - gap) * share }, this with { MinX = MinX + (Width - gap) * share + gap })
        : (this with { MaxZ = MinZ + (Depth - gap) * share }, this with { MinZ = MinZ + (Depth - gap) * share + gap });

    /// <summary>The centre at a given height.</summary>
    public Vector3 At(float height) => new(Center.X, height, Center.Y);

    public float DistanceTo(Vector2 point) =>
        Vector2.Distance(point, Vector2.Clamp(point, new Vector2(MinX, MinZ), new Vector2(MaxX, MaxZ)));
}
