using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Navigation;

/// <summary>An axis-aligned rectangle in the horizontal plane; Y of its corners is the world's z.</summary>
internal readonly record struct NavRect(Vector2 Min, Vector2 Max)
{
    /// <summary>Anything thinner is rounding error.</summary>
    public const float Epsilon = 1e-3f;

    public bool IsEmpty => Max.X - Min.X < Epsilon || Max.Y - Min.Y < Epsilon;

    public static Vector2 Flatten(Vector3 point) => new(point.X, point.Z);

    public static NavRect Of(Bounds bounds) => new(Flatten(bounds.Min), Flatten(bounds.Max));

    public NavRect Expanded(float by) => new(Min - new Vector2(by), Max + new Vector2(by));

    /// <summary>The common part; inverted if the two are apart.</summary>
    public NavRect Intersect(NavRect other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    public Vector2 ClosestPoint(Vector2 point) => Vector2.Min(Vector2.Max(point, Min), Max);
}
