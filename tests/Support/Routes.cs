using System.Numerics;
using Skyline.Content.City.Planning;

namespace Skyline.TestSupport;

/// <summary>Ways through the city's streets.</summary>
internal static class Routes
{
    /// <summary>The fewest crossings that lead from near one place to near another.</summary>
    public static List<Vector2> Between(Vector2 from, Vector2 to)
    {
        var goal = Nearest(to);
        var onward = new Dictionary<Crossing, Crossing?> { [goal] = null };
        for (var open = new Queue<Crossing>([goal]); open.TryDequeue(out var crossing);)
        {
            foreach (var neighbour in crossing.Arms.Select(arm => arm.From == crossing ? arm.To : arm.From))
            {
                if (onward.TryAdd(neighbour, crossing))
                {
                    open.Enqueue(neighbour);
                }
            }
        }

        var route = new List<Vector2>();
        for (var crossing = Nearest(from); crossing is not null; crossing = onward[crossing])
        {
            route.Add(crossing.Position);
        }

        return route;
    }

    private static Crossing Nearest(Vector2 position) =>
        GameDriver.Plan.Crossings.MinBy(crossing => Vector2.Distance(crossing.Position, position))!;
}
