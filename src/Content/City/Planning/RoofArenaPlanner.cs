using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>
/// Dresses the roofs that are fought on: a parapet, so that no dodge or blow carries anybody over the edge, and a helipad underfoot and
/// ducts along the edges, or water tanks.
/// </summary>
internal static class RoofArenaPlanner
{
    private const float PadWidth = 17f;
    private const float DuctDistance = 13.5f;
    private const float TankDistance = 20f;

    /// <summary>From the middle of a duct to whatever else stands on the roof.</summary>
    private const float DuctRoom = 8.5f;

    private const float TankRoom = 5f;

    public static IEnumerable<Prop> Plan(Arena arena, IReadOnlyCollection<Prop> others) =>
        [.. PlanParapet(arena.Roof, arena.Height), .. Furnish(arena, others)];

    private static IEnumerable<Prop> PlanParapet(Area roof, float height)
    {
        const float width = PropCollider.ParapetWidth;
        var (middle, line) = (roof.At(height), roof.Shrunk(width * 0.5f));
        foreach (var side in new[] { -0.5f, 0.5f })
        {
            yield return new(PropKind.Parapet, middle + Maths.Forward * (line.Depth * side), 0f, roof.Width);
            yield return new(PropKind.Parapet, middle + Maths.Right * (line.Width * side), 90f, roof.Depth - 2f * width);
        }
    }

    private static IEnumerable<Prop> Furnish(Arena arena, IReadOnlyCollection<Prop> others)
    {
        var middle = arena.Area.At(arena.Height);
        return arena.HasTanks
            ? Around(PropKind.WaterTank, TankDistance, turn: 45f, TankRoom)
            :
            [
                new(PropKind.Helipad, middle, 0f, PadWidth), new(PropKind.RoofMarkings, middle, 0f),
                .. Around(PropKind.Duct, DuctDistance, turn: 0f, DuctRoom),
            ];

        IEnumerable<Prop> Around(PropKind kind, float distance, float turn, float room) =>
            from side in Enumerable.Range(0, 4)
            let heading = side * 90f
            let position = middle + Vector3.Transform(Maths.Right * distance, Maths.Euler(0f, heading + turn, 0f))
            where others.All(prop => Vector3.Distance(prop.Position, position) > room)
            select new Prop(kind, position, heading);
    }
}
