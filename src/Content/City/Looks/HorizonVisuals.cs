/*
 * Builds the coast from fixed rings, sine waves and hash noise, then adds houses on it and sails
 * before it with the given random source. Build asks Coast for one mesh per eight steps, and Coast
 * joins the corners that Point computes. Point takes nothing from the random source, so
 * neighbouring pieces meet exactly and houses can be set on the same ground.
 */
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks;

/// <summary>Builds the unreachable backdrop: a bay of mountains open to the south, distant towns and sails.</summary>
internal sealed class HorizonVisuals(CityBatch canvas, Random random)
{
    /// <summary>The far clip distance needed anywhere in the city.</summary>
    public const float ViewDistance = 4000f;

    private const int Steps = 96;
    /// <summary>
    /// Must divide Steps evenly: 96 / 8 gives 12 pieces, while a remainder would make the last
    /// piece wrap round and cover the first again.
    /// </summary>
    private const int StepsInPiece = 8;

    /// <summary>From the beach up to the last ridge: the distance from the city's middle, the height and the colour.</summary>
    private static readonly (float Distance, float Height, Color Color)[] Rings =
    [
        (1380f, -4f, Color.Hex(0xE2CC98)), (1410f, 3f, Color.Hex(0x74A052)), (1560f, 14f, Color.Hex(0x55904C)),
        (1760f, 120f, Color.Hex(0x3A7450)), (1920f, 90f, Color.Hex(0x3A6658)), (2250f, 400f, Color.Hex(0x4A5C78)),
    ];

    private static readonly Color[] HouseColors = [Color.Hex(0xF0E4CC), Color.Hex(0xE9AE92), Color.Hex(0xA9C4DA)];

    private readonly MeshLods _house = new(MeshBuilder.UnitBox());
    private readonly MeshLods _sails = new(new MeshBuilder()
        .DoubleSidedPolygon(new(0f, 2f, -5f), new(0f, 16f, 0.5f), new(0f, 2f, 0.5f))
        .DoubleSidedPolygon(new(0f, 2f, 1f), new(0f, 13f, 1f), new(0f, 2f, 6f))
        .Box(new Vector3(0f, 0.5f, 0f), new Vector3(3f, 1.4f, 12f)).Build("Sails"));

    public void Build()
    {
        for (var step = 0; step < Steps; step += StepsInPiece)
        {
            canvas.Instances.Add(Coast(step), canvas.Plain, Matrix4x4.Identity, Color.White, castsShadow: false);
        }

        for (var i = 0; i < 90; i++)
        {
            // Gathers houses round steps -24, 0 and 24, a quarter turn apart, each up to 3 steps
            // off; Point wraps the negative ones.
            var step = (i % 3 - 1) * 24 + random.Next(-3, 4);
            // This diagonal is the edge that both facets of the cell share, so the position lies
            // on the ground.
            var position = Vector3.Lerp(Point(step, 1), Point(step + 1, 2), random.NextSingle());
            // Multiplying two fractions favours low houses within the range of 16 to 106.
            var height = 16f + random.NextSingle() * random.NextSingle() * 90f;
            AddInstance(
                _house, position + Vector3.UnitY * height * 0.3f, new Vector3(22f, height, 22f),
                HouseColors[random.Next(HouseColors.Length)]);
        }

        for (var i = 0; i < 24; i++)
        {
            var position = CityShapes.Outward(random.NextSingle() * MathF.Tau);
            // Dividing by the larger coordinate moves the sail from a circle to a square ring 790
            // to 910 from the middle.
            position *= (790f + random.NextSingle() * 120f) / MathF.Max(MathF.Abs(position.X), MathF.Abs(position.Z));
            AddInstance(_sails, position with { Y = CityPlan.WaterHeight }, Vector3.One, Color.White);
        }
    }

    private static Mesh Coast(int first)
    {
        var builder = new MeshBuilder();
        for (var step = first; step < first + StepsInPiece; step++)
        {
            for (var ring = 0; ring + 1 < Rings.Length; ring++)
            {
                Facet(Point(step, ring), Point(step, ring + 1), Point(step + 1, ring + 1), Rings[ring].Color);
                Facet(Point(step, ring), Point(step + 1, ring + 1), Point(step + 1, ring), Rings[ring].Color * 0.93f);
            }
        }

        return builder.Build("Coast");

        void Facet(Vector3 a, Vector3 b, Vector3 c, Color color)
        {
            builder.Color = color;
            builder.Polygon(a, b, c);
        }
    }

    private static Vector3 Point(int step, int ring)
    {
        // Step 96 becomes 0 and -27 becomes 69, which closes the ring.
        step = (step + Steps) % Steps;
        var angle = step * MathF.Tau / Steps;
        var (distance, height, _) = Rings[ring];
        var peaks = 0.62f + 0.25f * MathF.Sin(angle * (5f + ring)) + 0.3f * HashNoise.At(step, ring);
        // Full height holds while the cosine is above -0.45; at -0.85 and below the ground is at
        // -12, which opens the side around half a turn.
        var land = Math.Clamp((MathF.Cos(angle) + 0.85f) * 2.5f, 0f, 1f);
        // The noise uses 9 for every ring, so a step's whole column shifts together and the rings
        // keep their spacing.
        return CityShapes.Outward(angle) * (distance + 90f * MathF.Sin(angle * 7f) + 60f * HashNoise.At(step, 9))
            + Vector3.UnitY * Maths.Lerp(-12f, height * peaks, land);
    }

    private void AddInstance(MeshLods shape, Vector3 position, Vector3 size, Color tint) => canvas.Instances.Add(
        shape, canvas.Plain,
        Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(random.NextSingle() * MathF.Tau) * Matrix4x4.CreateTranslation(position),
        tint,
        castsShadow: false);
}
