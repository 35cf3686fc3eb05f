using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A collider of a prop, in the prop's local space: a box unless it says otherwise.</summary>
/// <param name="Foot">The centre of the box's bottom face.</param>
/// <param name="Size">Width, height and length.</param>
/// <param name="BlocksAirborne">If false, an airborne hero passes through.</param>
public readonly record struct PropCollider(Vector3 Foot, Vector3 Size, bool BlocksAirborne)
{
    /// <summary>The crown of a bridge's arch, which is the part that can be stood on.</summary>
    public const float ArchHeight = 13f;

    /// <summary>The depth of a pavilion for each metre of its width.</summary>
    public const float PavilionDepth = 0.7f;

    /// <summary>How far a pavilion's eaves reach from its middle, for each metre of its width or depth.</summary>
    public const float PavilionEaves = 0.55f;

    public const float PavilionHeight = 3.9f;

    public const float LanternMastHeight = 14f;

    /// <summary>The height of vans and kiosks: blows throw thugs onto whatever is lower, where the next ones miss.</summary>
    public const float StreetRoofHeight = 2.8f;

    /// <summary>From rail to rail of the gallery.</summary>
    public const float LighthouseWidth = 6.4f;

    /// <summary>Hardly more than the post, or whoever stands at its rim would stand beside it.</summary>
    public const float LampWidth = 0.2f;

    /// <summary>Too high to step over and too low to run up: only a jump leads off the roof.</summary>
    public const float ParapetHeight = 0.95f;

    /// <summary>Wide enough to stand on after a zip.</summary>
    public const float ParapetWidth = 0.8f;

    /// <summary>The height of a spire's last step for each metre of its width.</summary>
    public const float SpireHeight = 1.25f;

    /// <summary>Shallow, or the water would hide whoever lies in it.</summary>
    private const float BasinDepth = 0.15f;

    /// <summary>The corners of what looks round.</summary>
    private const int RingCorners = 16;

    /// <summary>The steps of a spire of one metre's width.</summary>
    public static readonly PropCollider[] SpireSteps =
        [Firm(1f, 0.45f, 1f), Firm(0.68f, 0.42f, 0.68f, 0.45f), Firm(0.38f, SpireHeight - 0.87f, 0.38f, 0.87f)];

    /// <summary>A cylinder inside the box, which a runner slides around.</summary>
    public bool IsRound { get; private init; }

    /// <summary>The vertices of a convex hull inside the box.</summary>
    public Vector3[]? Hull { get; private init; }

    /// <summary>Neither threads nor the camera meet it, and nobody runs up it.</summary>
    public bool StopsBodiesOnly { get; private init; }

    /// <summary>A prop's colliders; empty for hanging or tiny props.</summary>
    public static PropCollider[] Of(Prop prop) => prop.Kind switch
    {
        PropKind.Lamp => [Post(0.24f, 5.5f), Firm(LampWidth, 0.3f, LampWidth, 5.6f)],
        PropKind.LanternPost => [Post(0.16f, prop.Size)],
        PropKind.LanternMast => [Post(0.3f, LanternMastHeight - 0.4f), Firm(0.7f, 0.3f, 0.7f, LanternMastHeight - 0.3f)],
        PropKind.TrafficLight => [Post(0.24f, 5.4f)],
        PropKind.Tree or PropKind.Cherry or PropKind.Poplar => [Post(0.4f, 2.8f)],
        PropKind.Bench => [Decor(1.9f, 0.5f, 0.5f)],
        PropKind.Bin or PropKind.Hydrant or PropKind.Cafe => [Post(0.45f, 0.8f)],
        PropKind.Kiosk => [Firm(2.6f, StreetRoofHeight, 1.8f)],
        PropKind.Planter => [Decor(2.4f, 0.6f, 0.9f)],

        // Tiers no higher than a hero's step: he runs over a car, and vaults a van or a kiosk as he would a wall.
        PropKind.Car => [Decor(1.9f, 0.48f, 4.4f), Decor(1.5f, 0.95f, 3.9f), Decor(1.1f, 1.45f, 2f)],
        PropKind.Van => [Firm(1.9f, StreetRoofHeight, 5.3f)],
        PropKind.Stall => [Decor(2.8f, 0.5f, 1.6f), Decor(2.4f, 1f, 1.2f)],
        PropKind.Person => [Post(0.5f, 1.6f)],
        PropKind.Railing => [Decor(prop.Size, 1.05f, 0.12f)],
        PropKind.Fountain =>
        [
            .. RoundBasin(radius: 3.5f, 0.6f, water: 3f),

            // A little wider, and the camera would take it for a wall and rise over the bowl.
            Firm(0.78f, 2.4f, 0.78f) with { IsRound = true },
        ],

        // With a higher step, blows would throw thugs from there onto the plinth.
        PropKind.Statue => [Firm(3.4f, 0.2f, 3.4f), Firm(2.2f, 3f, 2.2f), Firm(0.9f, 6.25f, 0.9f)],

        // Threads hold on to its upper edge: a little lower, and some swings would end at a house.
        PropKind.WaterTank => [Convex([.. Ring(1.6f, 0f), .. Ring(1.6f, 6f), new(0f, 6.8f, 0f)])],
        PropKind.Fan => [Firm(2.2f, 1.4f, 1.6f)],
        PropKind.Duct => [Firm(1.3f, 1.1f, 11f)],
        PropKind.StairHouse => [Firm(4.4f, 3f, 5.4f)],
        PropKind.Skylight => [Firm(3f, 0.7f, 5f)],
        PropKind.RoofGarden => [Firm(6f, 0.42f, 4f)],
        PropKind.Pool => Basin(Area.Around(default, 12f, 8f), 0.3f, water: new(-5f, -3.2f, 5f, 1.2f)),
        PropKind.Mast => [Post(1.2f, prop.Size * 0.55f)],
        PropKind.SolarPanels => [Firm(5.4f, 0.3f, 4.8f)],
        PropKind.Pavilion => [Firm(prop.Size, PavilionHeight, prop.Size * PavilionDepth)],
        PropKind.Spire => [.. SpireSteps.Select(s => Firm(s.Size.X * prop.Size, (s.Foot.Y + s.Size.Y) * prop.Size, s.Size.Z * prop.Size))],
        PropKind.Parapet => [Firm(prop.Size, ParapetHeight, ParapetWidth)],

        // Whoever comes over the roof's edge runs on below it.
        PropKind.Billboard => [Firm(prop.Size, 4.1f, 0.3f, 1.9f)],
        PropKind.Arch => [FootOfArch(prop, -1f), FootOfArch(prop, 1f), Firm(12f, 0.9f, 0.9f, ArchHeight - 0.9f)],
        PropKind.Boat => [Firm(3f, 1.1f, 10f)],

        // Their ledges don't stand out from the wall: whoever climbs it would hang below them. The eaves carry only those who walk on them.
        PropKind.ClockTower =>
        [
            Firm(7f, 27f, 7f), Belfry(), Convex([.. Ring(3.4f, 31.3f), new(0f, 35f, 0f)]) with { BlocksAirborne = false },
        ],

        // Nearly as round as it looks, or whoever climbs it at a corner would hang in the air beside it.
        PropKind.Lighthouse =>
        [
            Firm(LighthouseWidth, 22.6f, 3.4f), Firm(5.2f, 22.6f, 5.2f), Firm(3.4f, 22.6f, LighthouseWidth),
            Convex([.. Ring(1.3f, 22.6f), .. Ring(1.3f, 25.5f), new(0f, 26.6f, 0f)]),
        ],
        PropKind.Wheel =>
        [
            .. FerrisWheel.Cabins.Select(static c => new PropCollider(c, FerrisWheel.CabinSize, true)),
            .. FerrisWheel.Legs.Select(FootOf),
        ],

        // Beams let whoever climbs what carries them pass, but carry those who walk on them.
        PropKind.Gate =>
        [
            Beside(-8.3f), Beside(8.3f), Firm(13f, 2f, 0.8f, 7.3f), Firm(17.6f, 2f, 0.8f, 7.3f) with { BlocksAirborne = false },
            Firm(9.6f, 1.7f, 1.2f, 11f),
        ],
        PropKind.Crane =>
        [
            Firm(2f, prop.Size, 2f), Jib(prop, -5f, -2.5f), Jib(prop, -1f, 1f), Jib(prop, 2.5f, 37f),
            Jib(prop, -5f, 37f) with { BlocksAirborne = false },
        ],
        _ => [],
    };

    /// <summary>The box in world space. Props that are not square are always axis-aligned.</summary>
    public Bounds BoundsOn(Prop prop)
    {
        var rotation = RotationOf(prop);
        var center = prop.Position + Vector3.Transform(Foot, rotation) + Vector3.UnitY * (Size.Y * 0.5f);
        var extents = Vector3.Abs(Vector3.Transform(Size, rotation)) * 0.5f;
        return new Bounds(center - extents, center + extents);
    }

    /// <summary>The hull's vertices in world space.</summary>
    public Vector3[] HullOn(Prop prop)
    {
        var rotation = RotationOf(prop);
        return Array.ConvertAll(Hull ?? [], vertex => prop.Position + Vector3.Transform(vertex, rotation));
    }

    private static Quaternion RotationOf(Prop prop) =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Round(prop.Heading / 90f) * 90f * Maths.DegreesToRadians);

    private static PropCollider Decor(float width, float height, float length) =>
        new(Vector3.Zero, new Vector3(width, height, length), false);

    private static PropCollider Post(float diameter, float height) => Decor(diameter, height, diameter) with { IsRound = true };

    private static PropCollider Firm(float width, float height, float length, float foot = 0f) =>
        new(new Vector3(0f, foot, 0f), new Vector3(width, height, length), true);

    /// <summary>The convex hull of some vertices.</summary>
    private static PropCollider Convex(Vector3[] vertices)
    {
        var box = Bounds.FromPoints(vertices);
        return new(box.Center.WithY(box.Min.Y), box.Size, true) { Hull = vertices };
    }

    private static IEnumerable<Vector3> Ring(float radius, float height) =>
        Enumerable.Range(0, RingCorners).Select(corner => OnRing(corner, radius, height));

    private static Vector3 OnRing(int corner, float radius, float height)
    {
        var (sin, cos) = MathF.SinCos(corner * MathF.Tau / RingCorners);
        return new Vector3(cos * radius, height, sin * radius);
    }

    /// <summary>The clock tower's square room, up into its octagonal roof.</summary>
    private static PropCollider Belfry() => Convex(
    [
        .. from side in Enumerable.Range(0, 4)
           from vertex in new Vector3[] { new(2.5f, 27f, 2.5f), new(2.5f, 31.2f, 2.5f), new(2.5f, 32.3f, 0f) }
           select Vector3.Transform(vertex, Maths.Euler(0f, side * 90f, 0f)),
        new(0f, 35f, 0f),
    ]);

    /// <inheritdoc cref="Basin"/>
    private static PropCollider[] RoundBasin(float radius, float height, float water) =>
    [
        Convex([.. Ring(water, 0f), .. Ring(water, height - BasinDepth)]),
        .. Enumerable.Range(0, RingCorners).Select(corner => Convex(
        [
            .. from end in new[] { corner, corner + 1 }
               from distance in new[] { water, radius }
               from y in new[] { 0f, height }
               select OnRing(end, distance, y),
        ])),
    ];

    /// <summary>The floor of a basin, then the rim around its water.</summary>
    private static PropCollider[] Basin(Area rim, float height, Area water)
    {
        return
        [
            Block(rim, height - BasinDepth), Block(rim with { MaxZ = water.MinZ }, height), Block(rim with { MinZ = water.MaxZ }, height),
            Block(water with { MinX = rim.MinX, MaxX = water.MinX }, height), Block(water with { MinX = water.MaxX, MaxX = rim.MaxX }, height),
        ];

        static PropCollider Block(Area area, float height) => new(area.At(0f), new Vector3(area.Width, height, area.Depth), true);
    }

    /// <summary>A box around the part of a slanting leg that can be hit on foot.</summary>
    private static PropCollider FootOf((Vector3 Foot, Vector3 Head) leg)
    {
        const float height = 2.4f;
        var offset = (leg.Head - leg.Foot) * (height / leg.Head.Y);
        var thickness = new Vector3(FerrisWheel.LegThickness, 0f, FerrisWheel.LegThickness);
        return new PropCollider(leg.Foot + offset with { Y = 0f } * 0.5f, Vector3.Abs(offset) + thickness, false);
    }

    /// <summary>
    /// The part of a bridge's bow that is in the way on foot, too steep to be run up. Both ends lead runners to the side of the road, as
    /// heavy heroes don't fit between it and the railing.
    /// </summary>
    private static PropCollider FootOfArch(Prop arch, float side)
    {
        const float half = 0.4f;
        Vector3[] vertices =
        [
            new(0.2f, 0f, -half), new(-2.7f, 0f, -half), new(-2.2f, 3.4f, -half),
            new(-0.2f, 0f, half), new(-2.3f, 0f, half), new(-1.9f, 2.5f, half),
        ];
        return Convex(Array.ConvertAll(vertices, vertex => vertex with { X = side * (arch.Size * 0.5f + vertex.X) })) with
        {
            StopsBodiesOnly = true,
        };
    }

    /// <summary>A length of a crane's jib.</summary>
    private static PropCollider Jib(Prop crane, float from, float to) =>
        new(new Vector3(0f, crane.Size + 0.1f, (from + to) * 0.5f), new Vector3(1.3f, 1f, to - from), true);

    /// <summary>A post of a gate.</summary>
    private static PropCollider Beside(float x) => new(new Vector3(x, 0f, 0f), new Vector3(1.1f, 9.2f, 1.1f), true);
}
