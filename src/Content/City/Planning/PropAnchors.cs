using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Finds the anchor points on props that a hero can zip to and stand on.</summary>
internal static class PropAnchors
{
    /// <summary>That of a pointed roof. On a wider one, he would perch in the air above its slope.</summary>
    private const float TipWidth = 0.2f;

    private static readonly float[] JibDistances = [-4f, 8f, 22f, 36f];

    public static IEnumerable<Perch> Of(Prop prop, IReadOnlyList<Arena> arenas) => InLocalSpace(prop).Select(perch => perch with
    {
        Position = prop.Position + perch.Position,
        Heading = prop.Kind == PropKind.Lamp ? TurnToArena(prop, arenas) : perch.Heading,
    });

    /// <summary>The tops of what is long and narrow.</summary>
    public static IEnumerable<Ledge> LedgesOf(Prop prop)
    {
        if (prop.Kind is PropKind.Crane or PropKind.Billboard or PropKind.Arch or PropKind.Gate)
        {
            var top = PropCollider.Of(prop)[^1].BoundsOn(prop);
            var isAlongX = top.Size.X > top.Size.Z;
            var (length, width) = isAlongX ? (top.Size.X, top.Size.Z) : (top.Size.Z, top.Size.X);
            yield return new Ledge(top.Center.WithY(top.Max.Y), isAlongX ? 0f : 90f, length, width);
        }
    }

    private static IEnumerable<Perch> InLocalSpace(Prop prop) => prop.Kind switch
    {
        PropKind.Lamp => [Above(5.9f, PropCollider.LampWidth) with { AimPenalty = 4f }],
        PropKind.LanternMast => [Above(PropCollider.LanternMastHeight, 0.7f)],
        PropKind.Statue => [Above(6.25f, 0.9f)],
        PropKind.Billboard => [Above(6f, 0.3f) with { Heading = prop.Heading }],
        PropKind.WaterTank => [Above(6.8f, TipWidth)],
        PropKind.Spire => [Above(PropCollider.SpireHeight * prop.Size, PropCollider.SpireSteps[^1].Size.X * prop.Size)],
        PropKind.Arch => [Above(PropCollider.ArchHeight, 0.9f) with { Heading = prop.Heading }],
        PropKind.ClockTower => [Above(35f, TipWidth), .. Corners(3.1f, 27f)],
        PropKind.Lighthouse => Corners(2.2f, 22.6f),
        PropKind.Wheel => FerrisWheel.Cabins.Select(static cabin =>
            new Perch(cabin + Vector3.UnitY * FerrisWheel.CabinSize.Y, MathF.Min(FerrisWheel.CabinSize.X, FerrisWheel.CabinSize.Z))),
        PropKind.Gate => [Above(12.7f, 1.2f) with { Heading = prop.Heading }],
        PropKind.Crane => JibDistances.Select(distance =>
            new Perch(Vector3.Transform(new Vector3(0f, prop.Size + 1.1f, distance), Maths.Euler(0f, prop.Heading, 0f)), 1.3f)
            {
                Heading = prop.Heading + 90f,
            }),
        _ => [],
    };

    /// <summary>Missions begin on lamps, too: the stick has to lead off them there. They turn by right angles only, as lamps are square.</summary>
    private static float TurnToArena(Prop lamp, IReadOnlyList<Arena> arenas)
    {
        var way = arenas.Select(arena => arena.Area.At(0f) - lamp.Position).MinBy(static way => way.Length());
        return lamp.Heading + MathF.Round(Maths.DeltaAngle(lamp.Heading, Maths.Heading(way)) / 90f) * 90f;
    }

    private static Perch Above(float height, float width) => new(Vector3.UnitY * height, width);

    private static Perch[] Corners(float offset, float height) =>
        [new(new Vector3(offset, height, offset), 0.8f), new(new Vector3(-offset, height, -offset), 0.8f)];
}
