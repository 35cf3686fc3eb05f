/*
 * Generates a body from a small plan of a torso piece and a mirrored pair of hands, and checks the
 * resulting meshes: closed surface, outward triangles, bone weights, triangle budgets,
 * repeatability and paint. Plan builds everything anew on each call, so no test shares state with
 * another. Checks on geometry go through every level of detail, those on weights and paint only
 * through the finest.
 */
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Tests.Meshing;

public sealed class BodyGeneratorTests
{
    private static readonly Color Cloth = Color.Hex(0x336699);

    [Fact]
    public void EveryPartIsClosedAtEveryLevel()
    {
        foreach (var mesh in Meshes(BodyGenerator.Generate(Plan())))
        {
            // Charts duplicate vertices, so edges are matched by position.
            var edges = new Dictionary<(Vector3, Vector3), int>();
            for (var i = 0; i < mesh.Indices.Length; i++)
            {
                // Pairs each corner with the next one of its triangle: corner 4 leads to 5, and
                // corner 5 wraps round to 3.
                var edge = (mesh.Positions[mesh.Indices[i]], mesh.Positions[mesh.Indices[i / 3 * 3 + (i + 1) % 3]]);
                edges[edge] = edges.GetValueOrDefault(edge) + 1;
            }

            // On a closed surface each edge is used as often in one direction as in the other.
            // Equal counts rather than exactly one allow edges that coincide. Positions are
            // compared exactly, so duplicated vertices must match to the last bit.
            Assert.All(edges, edge => Assert.Equal(edge.Value, edges.GetValueOrDefault((edge.Key.Item2, edge.Key.Item1))));
        }
    }

    [Fact]
    public void TrianglesFaceOutAsTheirNormalsDo()
    {
        foreach (var mesh in Meshes(BodyGenerator.Generate(Plan())))
        {
            var (right, all) = (0, mesh.Indices.Length / 3);
            for (var i = 0; i < mesh.Indices.Length; i += 3)
            {
                var (a, b, c) = (mesh.Indices[i], mesh.Indices[i + 1], mesh.Indices[i + 2]);
                var facing = Vector3.Cross(mesh.Positions[b] - mesh.Positions[a], mesh.Positions[c] - mesh.Positions[a]);
                // The cross product points to the side from which the corners run
                // counterclockwise. A triangle without area gives 0 and counts as wrong, and up to
                // 12 % may be wrong.
                right += Vector3.Dot(facing, mesh.Normals[a] + mesh.Normals[b] + mesh.Normals[c]) > 0f ? 1 : 0;
            }

            Assert.InRange(right, all * 0.88, all);
        }
    }

    [Fact]
    public void WeightsSumUpToOneAndEachSideHasItsOwnBones()
    {
        var mesh = BodyGenerator.Generate(Plan()).Levels.Finest;
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            var w = mesh.Weights![i];
            Assert.Equal(1f, w.Weight0 + w.Weight1 + w.Weight2 + w.Weight3, 1e-4f);
            // Near the middle, bones of the spine or of either side may lead, so only vertices far
            // out are checked. Positive x is the right side.
            if (MathF.Abs(mesh.Positions[i].X) > 0.3f)
            {
                Assert.Equal(mesh.Positions[i].X > 0f, ((HumanBone)w.Bone0).ToString().StartsWith("Right", StringComparison.Ordinal));
            }
        }
    }

    [Fact]
    public void EachLevelKeepsItsBudget()
    {
        var plan = Plan();
        var body = BodyGenerator.Generate(plan);
        for (var level = 0; level < plan.Levels.Count; level++)
        {
            var budget = plan.Levels[level].Triangles;
            // A level may fall short of its budget by a fifth but not exceed it: 4800 to 6000
            // triangles for the first.
            Assert.InRange(body.Levels[level].Indices.Length / 3, budget * 0.8, budget);
        }
    }

    [Fact]
    public void TheSameDefinitionGivesTheSameMeshAndTexture()
    {
        // Two separate plans, so equal results cannot come from a shared object.
        var (a, b) = (BodyGenerator.Generate(Plan()), BodyGenerator.Generate(Plan()));
        Assert.Equal(a.Levels.Finest.Positions, b.Levels.Finest.Positions);
        Assert.Equal(a.Levels.Finest.Indices, b.Levels.Finest.Indices);
        Assert.Equal(a.BakeTexture().Pixels, b.BakeTexture().Pixels);
    }

    [Fact]
    public void PaintLandsWhereItIsAskedFor()
    {
        // The body is red on the right and blue on the left, so each vertex must sample its side's colour.
        var plan = Plan(p => p.Position.X > 0f ? new Color(1f, 0f, 0f) : new Color(0f, 0f, 1f));
        var body = BodyGenerator.Generate(plan);
        var texture = body.BakeTexture();
        var mesh = body.Levels.Finest;
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            // Leaves out the seam, where the two colours meet, and the far ends, because the hands
            // are red on both sides and a left one would break the rule.
            if (MathF.Abs(mesh.Positions[i].X) is > 0.05f and < 0.5f)
            {
                // Scales both coordinates by the width, which relies on a square texture.
                var position = mesh.TextureCoordinates![i] * texture.Width;
                var color = texture[(int)position.X, (int)position.Y];
                Assert.True(mesh.Positions[i].X > 0f == color.R > color.B, $"{mesh.Positions[i]} is painted {color}.");
            }
        }
    }

    /// <summary>
    /// The given paint applies to the body piece only; without one it gets a single colour.
    /// </summary>
    private static BodyDefinition Plan(Func<PaintPoint, Color>? paint = null)
    {
        var flesh = new HumanVolumes(new Skeleton(), new HumanBuild());
        paint ??= _ => Cloth;
        return new BodyDefinition("Dummy", new Skeleton(),
        [
            new BodyPiece("Body", [.. flesh.Torso(0f), .. flesh.Arms(0f), .. flesh.Legs(0f), flesh.Throat()])
            {
                Paint = paint, Triangles = 2000,
            },
            new BodyPiece("Hands", [.. flesh.Hands(0f)])
            {
                Paint = _ => new Color(1f, 0f, 0f), Triangles = 400, VoxelSize = 0.0045f, IsMirrored = true,
            },
        ])
        { Levels = [(6000, 14f), (1500, 40f), (300, 260f)] };
    }

    private static IEnumerable<Mesh> Meshes(BodyModel body) => Enumerable.Range(0, body.Levels.Count).Select(i => body.Levels[i]);
}
