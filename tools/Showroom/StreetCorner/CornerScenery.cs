/*
 * Fills an instance set with a fixed street scene: ground, markings, pavements, houses, plants,
 * street furniture and parked cars. Build runs the steps, which place things through small helpers
 * or through the house builder. The steps from Rows on share one seeded random generator, so the
 * scene repeats exactly, but adding, removing or reordering a draw changes what is placed later.
 * Flat surfaces lie at slightly different heights so that they do not flicker through each other:
 * -0.06 for open ground, -0.005 and 0 for the roads, 0.02 for paint and 0.16 for pavements.
 */
using System.Numerics;
using Skyline.Content.City.Looks.Props;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Showroom.Street;

namespace Skyline.Showroom.StreetCorner;

/// <summary>The corner's static scenery: an avenue along z crossed at the origin by a street along x.</summary>
internal sealed class CornerScenery
{
    /// <summary>
    /// Half widths, measured from the middle line: the avenue is 16 wide and the street 13. House
    /// fronts stand one pavement width further out, at x = 12.5 and z = 11.
    /// </summary>
    public const float AvenueHalf = 8f;
    public const float StreetHalf = 6.5f;
    public const float PavementWidth = 4.5f;

    private const float Length = 420f;
    /// <summary>
    /// Height of the pavement surface, and the default height at which props stand.
    /// </summary>
    private const float Kerb = 0.16f;

    private static readonly Color RoadColor = Color.Hex(0x5C606C);
    private static readonly Color PavementColor = Color.Hex(0xC9C2B8);
    private static readonly Color LineColor = Color.Hex(0xF4F0E4);
    private static readonly Color MiddleColor = Color.Hex(0xF2C14A);
    /// <summary>
    /// The first colour is listed twice, so it turns up about twice as often as another.
    /// </summary>
    private static readonly Color[] CarColors =
        [Color.Hex(0xF2B632), Color.Hex(0xF2B632), Color.Hex(0xC8452F), Color.Hex(0x2F6E9E), Color.Hex(0xE9E6DF), Color.Hex(0x3E4653), Color.Hex(0x4F8F7B)];

    private readonly InstanceSet _set;
    private readonly FacadeMaterials _facades = new();
    private readonly StreetMaterials _ground = new();
    private readonly HouseBuilder _houses;
    /// <summary>
    /// Shared by several steps, so their order in Build is part of the result.
    /// </summary>
    private readonly Random _random = new(23);

    public CornerScenery(InstanceSet set, StreetProps props)
    {
        (_set, Props) = (set, props);
        _houses = new HouseBuilder(set, _facades, props, _ground);
    }

    public StreetProps Props { get; }

    /// <summary>
    /// Numbers wrap around the seven entries, so 9 gives entry 2. The number must not be negative,
    /// as the remainder would then be a negative index.
    /// </summary>
    public static Color CarColor(int number) => CarColors[number % CarColors.Length];

    public void Build()
    {
        Roads();
        Markings();
        Pavements();
        CornerHouses();
        Rows();
        Skyline();
        Furniture();
        ParkedCars();
    }

    private void Roads()
    {
        // Nine pieces of 60 cover z from -120 to 420, where the far end matches Length.
        for (var z = -2; z < 7; z++)
        {
            Floor(_ground.Road, new Vector3(0f, 0f, z * 60f + 30f), AvenueHalf * 2f, 60f, RoadColor);
        }

        for (var x = -3; x < 3; x++)
        {
            // The street lies 0.005 lower, so the avenue's surface wins where the two cross.
            Floor(_ground.Road, new Vector3(x * 60f + 30f, -0.005f, 0f), 60f, StreetHalf * 2f, RoadColor);
        }

        for (var x = -6; x < 6; x++)
        {
            for (var z = -2; z < 6; z++)
            {
                Floor(_ground.Plain, new Vector3(x * 100f + 50f, -0.06f, z * 100f + 50f), 100f, 100f, Color.Hex(0x8F8A86));
            }
        }
    }

    private void Markings()
    {
        // The near edge of the avenue's zebra stripes: 7.7 from the middle, with stripes 3 long
        // centred at 9.2 and so ending at 10.7.
        const float crossing = StreetHalf + 1.2f;
        for (var x = -AvenueHalf + 0.9f; x < AvenueHalf; x += 1.25f)
        {
            Line(x, crossing + 1.5f, 0.62f, 3f, LineColor);
            Line(x, -crossing - 1.5f, 0.62f, 3f, LineColor);
        }

        for (var z = -StreetHalf + 0.9f; z < StreetHalf; z += 1.25f)
        {
            Line(AvenueHalf + 2.6f, z, 3f, 0.62f, LineColor);
            Line(-AvenueHalf - 2.6f, z, 3f, 0.62f, LineColor);
        }

        foreach (var way in new[] { -1f, 1f })
        {
            // Multiplying both coordinates by way mirrors the stop line through the origin: it
            // lies on the +x half of the +z arm and on the -x half of the other.
            Line(way * 4f, way * (crossing + 4f), 7.4f, 0.45f, LineColor);
            for (var z = crossing + 6f; z < 260f; z += 8f)
            {
                // Pieces 8 long at steps of 8 join into an unbroken double line, while the lane
                // marks below are 3 long and leave gaps of 5.
                Line(-0.15f, way * (z + 2f), 0.12f, 8f, MiddleColor);
                Line(0.15f, way * (z + 2f), 0.12f, 8f, MiddleColor);
                Line(-4f, way * z, 0.14f, 3f, LineColor);
                Line(4f, way * z, 0.14f, 3f, LineColor);
            }
        }
    }

    private void Pavements()
    {
        foreach (var (x, z) in new[] { (1f, 1f), (-1f, 1f), (1f, -1f), (-1f, -1f) })
        {
            var (edgeX, edgeZ) = (x * AvenueHalf, z * StreetHalf);
            // The arm towards +z is built to full length, the other only for 80.
            for (var from = 0f; from < (z > 0f ? Length : 80f); from += 40f)
            {
                Slab(edgeX + x * PavementWidth * 0.5f, edgeZ + z * (from + 20f), PavementWidth, 40f);
            }

            // Starts one pavement width out because the avenue's strip above already covers the
            // corner square.
            for (var from = PavementWidth; from < 160f; from += 40f)
            {
                Slab(edgeX + x * (from + 20f), edgeZ + z * PavementWidth * 0.5f, 40f, PavementWidth);
            }
        }
    }

    private void CornerHouses()
    {
        const float lineX = AvenueHalf + PavementWidth, lineZ = StreetHalf + PavementWidth;
        // Each centre is half the house's size behind the pavement line, so the fronts stand
        // exactly on it. When a size changes, its centre must change with it, and so must the
        // start of the row behind.
        _houses.House(new Vector3(lineX + 10f, Kerb, lineZ + 9f), new Vector2(20f, 18f), 25.4f, _facades.Brick, Color.Hex(0xC4674E), 3);
        _houses.House(new Vector3(-lineX - 9f, Kerb, lineZ + 8f), new Vector2(18f, 16f), 20.4f, _facades.Limestone, Color.Hex(0xE8D9BC), 6);
        _houses.House(new Vector3(lineX + 9f, Kerb, -lineZ - 9f), new Vector2(18f, 18f), 18f, _facades.Deco, Color.Hex(0xD9B988), 8);
        _houses.House(new Vector3(-lineX - 8f, Kerb, -lineZ - 9f), new Vector2(16f, 18f), 14.6f, _facades.Brick, Color.Hex(0xA9605A), 12);
        // The 0.02 sets the awnings just in front of the wall, and the opposite headings turn them
        // to face each other across the avenue.
        Awnings(lineX - 0.02f, lineZ + 2.5f, 4, 4.5f, -90f);
        Awnings(-lineX + 0.02f, lineZ + 2.5f, 3, 5.2f, 90f);
    }

    private void Rows()
    {
        (FacadeMaterial Facade, Color Tint)[] styles =
        [
            (_facades.Limestone, Color.Hex(0xDCCBAE)), (_facades.Brick, Color.Hex(0xB5624C)), (_facades.Ribbon, Color.Hex(0xE3DDD2)),
            (_facades.Deco, Color.Hex(0xE0BE8C)), (_facades.Brick, Color.Hex(0xCF9367)), (_facades.Curtain, Color.Hex(0xA9BDCB)),
            (_facades.Limestone, Color.Hex(0xC7C6C4)), (_facades.Deco, Color.Hex(0xC9A28A)),
        ];
        foreach (var side in new[] { -1f, 1f })
        {
            // Clears the corner house, which is 18 deep on the +x side and 16 on the other, and
            // leaves a gap of 0.4.
            var z = StreetHalf + PavementWidth + (side > 0f ? 18.4f : 16.4f);
            for (var i = 0; z < Length; i++)
            {
                // Steps of 3 through eight styles use each one before any repeats: the +x side
                // goes 2, 5, 0, 3, 6, 1, 4, 7. Houses with the same number on the two sides get
                // different styles. A list whose length is a multiple of 3 would leave styles out.
                var (facade, tint) = styles[(i * 3 + (side > 0f ? 2 : 5)) % styles.Length];
                var width = 13f + _random.NextSingle() * 9f;
                var depth = 18f + _random.NextSingle() * 6f;
                // Houses tend to grow with distance: at z = 100 the last term adds 3.2 to 19.2.
                // Its base stops growing at 40, reached at z = 250.
                var height = 20f + _random.NextSingle() * 16f + MathF.Min(z * 0.16f, 40f) * (_random.NextSingle() + 0.2f);
                // Depth runs along x here, so half of it is added to keep the fronts in line
                // however deep the house is.
                var place = new Vector3(side * (AvenueHalf + PavementWidth + depth * 0.5f), Kerb, z + width * 0.5f);
                var seed = _random.Next(1000);
                // Every fourth house becomes a tower of 2.1 times the drawn height.
                if (i % 4 == 3)
                {
                    _houses.Tower(place, new Vector2(depth, width), height * 2.1f, facade, tint, seed);
                }
                else
                {
                    _houses.House(place, new Vector2(depth, width), height, facade, tint, seed);
                }

                z += width + 0.3f;
            }

            // Houses 18.6 wide at steps of 19 leave gaps of 0.4 along the street, on both sides of
            // it.
            for (var x = AvenueHalf + PavementWidth + 21f; x < 170f; x += 19f)
            {
                foreach (var way in new[] { -1f, 1f })
                {
                    var (facade, tint) = styles[_random.Next(styles.Length)];
                    var height = 16f + _random.NextSingle() * 30f;
                    _houses.House(
                        new Vector3(side * (x + 9f), Kerb, way * (StreetHalf + PavementWidth + 9f)), new Vector2(18.6f, 18f), height, facade, tint, _random.Next(1000));
                }
            }
        }
    }

    /// <summary>The towers behind the rows, which only their upper floors show.</summary>
    private void Skyline()
    {
        FacadeMaterial[] facades = [_facades.Curtain, _facades.Ribbon, _facades.Deco, _facades.Limestone];
        Color[] tints = [Color.Hex(0x9FB4C6), Color.Hex(0xD7CDBE), Color.Hex(0xC9AE8E), Color.Hex(0xB9C3C9), Color.Hex(0xA98E86)];
        for (var x = -9; x <= 9; x++)
        {
            for (var z = 1; z <= 13; z++)
            {
                // Leaves out the three middle columns, where the avenue and its rows of houses
                // stand.
                if (Math.Abs(x) < 2)
                {
                    continue;
                }

                var place = new Vector3(x * 34f + _random.NextSingle() * 8f, 0f, z * 38f + _random.NextSingle() * 10f);
                // Squaring the draw makes low blocks common and high ones rare: a draw of 0.5
                // gives only a quarter of the range. That range widens with z, from 69 in the
                // first line to 177 in the last.
                var height = 26f + MathF.Pow(_random.NextSingle(), 2f) * (60f + z * 9f);
                var size = new Vector2(18f + _random.NextSingle() * 8f, 18f + _random.NextSingle() * 8f);
                _houses.Block(place, size, height, facades[_random.Next(facades.Length)], tints[_random.Next(tints.Length)], _random.Next(1000));
            }
        }
    }

    private void Furniture()
    {
        const float edge = AvenueHalf + 0.7f;
        foreach (var side in new[] { -1f, 1f })
        {
            // Both coordinates change sign with side, so the two lights stand on diagonally
            // opposite corners.
            Prop(Props.TrafficLights, side * edge, side * (StreetHalf + 0.8f), side * -90f);
            // A lamp, then trees 9 and 18 further on, repeat every 26, so the gaps are 9, 9 and 8.
            for (var z = 16f; z < 330f; z += 26f)
            {
                Prop(Props.StreetLamp, side * edge, z, side * -90f);
                Tree(side * (edge + 0.3f), z + 9f);
                Tree(side * (edge + 0.3f), z + 18f);
            }

            for (var z = -16f; z > -70f; z -= 13f)
            {
                Tree(side * (edge + 0.3f), z);
            }

            for (var x = 24f; x < 130f; x += 16f)
            {
                // Trees line the +z pavement of the street and lamps the -z one, shifted by half a
                // step.
                Tree(side * x, StreetHalf + 1f);
                Prop(Props.StreetLamp, side * (x + 8f), -StreetHalf - 0.7f, 0f);
            }
        }

        Prop(Props.FireHydrant, edge + 0.1f, StreetHalf + 5.5f, 0f);
        Prop(Props.ParkBench, edge + 1.2f, 20.5f, -90f);
        Prop(Props.ParkBench, -edge - 1.2f, 21.5f, 90f);
        Prop(Props.LitterBin, edge + 0.2f, 18f, 0f);
        Prop(Props.LitterBin, -edge - 0.2f, StreetHalf + 1.4f, 0f);
    }

    private void ParkedCars()
    {
        foreach (var side in new[] { -1f, 1f })
        {
            for (var z = 22f; z < 300f; z += 6.4f)
            {
                // About two in three places are taken, and about one car in six is a van. An empty
                // place draws no further numbers, so changing these odds also shifts the later
                // cars.
                if (_random.Next(3) > 0)
                {
                    var levels = _random.Next(6) == 0 ? Props.DeliveryVan : Props.Sedan;
                    // Height 0 puts cars on the road instead of at kerb height, and the half turn
                    // makes the two sides point opposite ways.
                    Prop(levels, side * (AvenueHalf - 1.15f), z, side > 0f ? 0f : 180f, CarColor(_random.Next(100)), 0f);
                }
            }
        }
    }

    private void Awnings(float x, float z, int count, float spacing, float heading)
    {
        Color[] colors = [Color.Hex(0x2E8C86), Color.Hex(0xD9513C), Color.Hex(0xE8A93A), Color.Hex(0x3C6EA8)];
        for (var i = 0; i < count; i++)
        {
            // The stretch comes before the turn, so the 3.7 follows the awning's own width and
            // ends up along z.
            var place = Matrix4x4.CreateScale(3.7f, 1f, 1f) * Matrix4x4.CreateRotationY(heading * Maths.DegreesToRadians)
                * Matrix4x4.CreateTranslation(x, 3.65f, z + i * spacing);
            _set.Add(Props.ShopAwning, Props.Painted, place, colors[i % colors.Length]);
        }
    }

    private void Tree(float x, float z)
    {
        // Each tree takes three draws, for shade, size and turn, which keeps copies of one mesh
        // from looking alike.
        var green = Color.White * (0.85f + _random.NextSingle() * 0.15f);
        var size = 0.85f + _random.NextSingle() * 0.35f;
        _set.Add(
            Props.StreetTree, Props.Painted,
            Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(_random.NextSingle() * MathF.Tau) * Matrix4x4.CreateTranslation(x, Kerb, z), green);
    }

    private void Prop(MeshLods levels, float x, float z, float heading, Color? tint = null, float height = Kerb) => _set.Add(
        levels, Props.Painted, Matrix4x4.CreateRotationY(heading * Maths.DegreesToRadians) * Matrix4x4.CreateTranslation(x, height, z), tint ?? Color.White);

    /// <summary>
    /// The parameters carry the texture repeats, so a piece of 16 by 60 gets 2 by 7.5 tiles and the
    /// picture keeps its scale on pieces of different size.
    /// </summary>
    private void Floor(Material material, Vector3 center, float width, float depth, Color tint) => _set.Add(
        Props.Floor, material, Matrix4x4.CreateScale(width, 1f, depth) * Matrix4x4.CreateTranslation(center), tint,
        new Vector4(width / StreetMaterials.Tile, depth / StreetMaterials.Tile, 0f, 0f), castsShadow: false);

    private void Line(float x, float z, float width, float depth, Color color) => _set.Add(
        Props.Floor, _ground.Plain, Matrix4x4.CreateScale(width, 1f, depth) * Matrix4x4.CreateTranslation(x, 0.02f, z), color, castsShadow: false);

    private void Slab(float x, float z, float width, float depth)
    {
        Floor(_ground.Pavement, new Vector3(x, Kerb, z), width, depth, PavementColor);
        // The box under the surface runs from 0 to the kerb height and gives the pavement its
        // slightly darker side faces.
        _set.Add(
            Props.Walls, _ground.Plain, Matrix4x4.CreateScale(width, Kerb, depth) * Matrix4x4.CreateTranslation(x, Kerb * 0.5f, z), PavementColor * 0.9f,
            castsShadow: false);
    }
}
