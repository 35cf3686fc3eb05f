using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.TestSupport;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>Several blocks of one street, one after another, and the way along them.</summary>
internal sealed record StreetLine(IReadOnlyList<StreetSection> Sections)
{
    public Vector2 Direction => Sections[0].Direction;

    /// <summary>To the side, from which places are counted.</summary>
    public Vector2 Side => new(-Direction.Y, Direction.X);

    public Vector2 Start => Sections[0].From.Position;

    public Vector2 End => Sections[^1].To.Position;

    public District District => GameDriver.Plan.AreaOf(District.Business).Contains(Start) ? District.Business : District.Chinatown;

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

    public static List<StreetLine> TenOfEachDistrict(IEnumerable<StreetLine> lines) =>
    [
        .. lines.GroupBy(static line => line.District, static (_, district) => district.ToList())
            .SelectMany(static district => Enumerable.Range(0, 10).Select(i => district[i * district.Count / 10])),
    ];

    /// <summary>The last edge of a roof at the first block from which a hero would set out, with nothing in his way.</summary>
    public Vector3? FindEdge() => GameDriver.Plan.Anchors
        .Where(anchor => anchor.Y is > 10f and < 45f && IsOnRoof(anchor)
            && Locate(anchor) is var (along, aside) && along > 5f && along < Sections[0].Length && MathF.Abs(aside) < HalfWidth + 2f
            && !Runtime.Current.Physics.SphereCast(
                new Ray(anchor + Maths.Up * 4f, Direction.ToVector3()), 3f, 12f, LayerMask.All, out _, withTriggers: false)
            && !Runtime.Current.Physics.CheckSphere(anchor + Maths.Up * 4f, 3f, LayerMask.All, withTriggers: false))
        .Select(static anchor => (Vector3?)anchor)
        .MaxBy(anchor => Locate(anchor!.Value).Along);

    public static bool IsOnRoof(Vector3 anchor) => MathF.Abs(GameDriver.Plan.HeightAt(anchor.ToHorizontalVector2()) - anchor.Y) < 0.1f;

    /// <summary>How far along and how far to the side of its middle a place lies.</summary>
    public (float Along, float Aside) Locate(Vector3 position)
    {
        var offset = new Vector2(position.X, position.Z) - Start;
        return (Vector2.Dot(offset, Direction), Vector2.Dot(offset, Side));
    }
}
