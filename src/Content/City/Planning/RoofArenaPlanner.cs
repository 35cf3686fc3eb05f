using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Dresses the roofs that are fought on: paint underfoot, which is in nobody's way, and ducts along the edges.</summary>
internal static class RoofArenaPlanner
{
    private const float PadWidth = 17f;
    private const float DuctDistance = 13.5f;

    /// <summary>From the middle of a duct to whatever else stands on the roof.</summary>
    private const float Room = 8.5f;

    public static IEnumerable<Prop> Plan(Arena arena, IReadOnlyCollection<Prop> others)
    {
        var middle = arena.Area.At(arena.Height);
        yield return new Prop(PropKind.Helipad, middle, 0f, PadWidth);
        yield return new Prop(PropKind.RoofMarkings, middle, 0f);
        for (var heading = 0f; heading < 360f; heading += 90f)
        {
            var position = middle + Vector3.Transform(Maths.Right * DuctDistance, Maths.Euler(0f, heading, 0f));
            if (others.All(prop => Vector3.Distance(prop.Position, position) > Room))
            {
                yield return new Prop(PropKind.Duct, position, heading);
            }
        }
    }
}
