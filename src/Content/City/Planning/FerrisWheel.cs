using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Dimensions of the park's Ferris wheel; its axle runs along x.</summary>
internal static class FerrisWheel
{
    public const float Radius = 21f;

    public const float HubHeight = 25f;

    public const float LegThickness = 0.8f;

    public static readonly Vector3 CabinSize = new(2.4f, 2.3f, 2.4f);

    public static readonly (Vector3 Foot, Vector3 Head)[] Legs =
    [
        .. from x in new[] { -9f, 9f }
           from side in new[] { -1f, 1f }
           select (new Vector3(x, 0f, side * 3.3f), new Vector3(0f, HubHeight, side * 1.76f)),
    ];

    /// <summary>The middle of each cabin's floor, from the foot of the wheel.</summary>
    public static Vector3[] Cabins { get; } = [.. Enumerable.Range(0, 14).Select(static i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14f);
        return new Vector3(sin * Radius, HubHeight + cos * Radius - CabinSize.Y - 0.4f, 0f);
    })];
}
