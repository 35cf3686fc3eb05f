/*
 * Times the growth of one character from a body plan to a baked texture. The plan is made once,
 * when the benchmark object is constructed, so building it stays out of the measured call.
 */
using BenchmarkDotNet.Attributes;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using Skyline.Engine.Rendering;

namespace Skyline.Benchmarks.Engine;

/// <summary>Growing the mesh and the texture of one character.</summary>
public class BodyBenchmark
{
    private readonly BodyDefinition _plan = Plan();

    [Benchmark]
    public Texture GenerateAndPaint() => BodyGenerator.Generate(_plan).BakeTexture();

    private static BodyDefinition Plan()
    {
        var flesh = new HumanVolumes(new Skeleton(), new HumanBuild());
        // The levels step down from 6000 triangles, the number the single piece asks for.
        return new BodyDefinition("Dummy", new Skeleton(),
        [
            new BodyPiece("Body", [.. flesh.Torso(0f), .. flesh.Arms(0f), .. flesh.Legs(0f), flesh.Throat()])
            {
                Paint = static _ => Color.Hex(0x336699), Triangles = 6000,
            },
        ])
        { Levels = [(6000, 14f), (1500, 40f), (300, 260f)] };
    }
}
