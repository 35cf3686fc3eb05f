using System.Numerics;
using Skyline.Content.City.Planning;

namespace Skyline.Tests.Skills.Traversal;

/// <summary>Several blocks of one street, one after another, and the way along them.</summary>
public sealed record StreetLine(IReadOnlyList<StreetSection> Sections)
{
    public Vector2 Direction => Sections[0].Direction;

    /// <summary>To the side, from which places are counted.</summary>
    public Vector2 Side => new(-Direction.Y, Direction.X);

    public Vector2 Start => Sections[0].From.Position;

    public float Length => Vector2.Distance(Start, Sections[^1].To.Position);

    /// <summary>From the middle to the houses.</summary>
    public float HalfWidth => Sections[0].Profile.RoadWidth * 0.5f + Sections[0].Profile.PavementWidth;

    /// <summary>All stretches of so many blocks that lie on the same side of the canal.</summary>
    public static IEnumerable<StreetLine> Find(CityPlan plan, int blocks)
    {
        foreach (var street in plan.Streets.GroupBy(static s => (s.IsAlongX, s.IsAlongX ? s.From.Position.Y : s.From.Position.X)))
        {
            var run = new List<StreetSection>();
            foreach (var section in street.OrderBy(static s => Vector2.Dot(s.From.Position, s.Direction)))
            {
                if (section.IsBridge || (run.Count > 0 && run[^1].To.Position != section.From.Position))
                {
                    run.Clear();
                }

                if (!section.IsBridge)
                {
                    run.Add(section);
                }

                if (run.Count == blocks)
                {
                    yield return new StreetLine([.. run]);
                    run.Clear();
                }
            }
        }
    }

    /// <summary>How far along and how far to the side of its middle a place lies.</summary>
    public (float Along, float Aside) Locate(Vector3 place)
    {
        var way = new Vector2(place.X, place.Z) - Start;
        return (Vector2.Dot(way, Direction), Vector2.Dot(way, Side));
    }
}
