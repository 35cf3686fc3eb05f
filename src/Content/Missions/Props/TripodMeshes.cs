using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.Missions.Props;

/// <summary>Meshes of what stands on three legs; each has its origin on the ground and faces +z.</summary>
internal static class TripodMeshes
{
    private static readonly Color White = Color.Hex(0xF0EBE0);
    private static readonly Color Dark = Color.Hex(0x33373F);
    private static readonly Color Red = Color.Hex(0xD9513C);

    /// <summary>A spyglass on a tripod.</summary>
    public static Mesh Telescope()
    {
        var builder = new MeshBuilder { Color = Dark };
        Tripod(builder, 1.4f, 0.55f);
        builder.Color = Color.Hex(0xC9A24A);
        builder.Transform = Matrix4x4.CreateRotationX(1.75f) * Matrix4x4.CreateTranslation(0f, 1.6f, -0.5f);
        return builder.Cylinder(Vector3.Zero, 1.3f, 0.07f, 0.16f, 8).Build("Telescope");
    }

    /// <summary>An old one on a tripod, with a pan of flash powder.</summary>
    public static Mesh Camera()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x9A6A42) };
        Tripod(builder, 1.4f, 0.5f);
        builder.Box(new(0f, 1.65f, 0f), new Vector3(0.6f, 0.55f, 0.5f));
        builder.Color = Dark;
        builder.Box(new(0f, 1.65f, 0.4f), new Vector3(0.42f, 0.4f, 0.4f)).Box(new(0f, 1.6f, -0.34f), new Vector3(0.66f, 0.75f, 0.24f));
        builder.Color = Color.Hex(0xC9A24A);
        return builder.Box(new(0f, 1.65f, 0.66f), new Vector3(0.24f, 0.24f, 0.16f))
            .Bar(new(0.25f, 1.6f, 0.1f), new(0.7f, 2.1f, 0.3f), 0.05f)
            .Box(new(0.7f, 2.12f, 0.3f), new Vector3(0.5f, 0.06f, 0.2f)).Build("Camera");
    }

    /// <summary>A board on a tripod, with a bar for each of the three gangs.</summary>
    public static Mesh FlipChart()
    {
        var builder = new MeshBuilder { Color = Dark };
        Tripod(builder, 2.3f, 0.5f);
        builder.Color = White;
        builder.Box(new Vector3(0f, 1.7f, 0.3f), new Vector3(1.7f, 1.3f, 0.06f));
        foreach (var (i, color) in new[] { Red, Color.Hex(0x3C6EA8), Color.Hex(0x4E9A52) }.Index())
        {
            var height = 0.35f + i * 0.3f;
            builder.Color = color;
            builder.Box(new Vector3(0.5f - i * 0.5f, 1.2f + height * 0.5f, 0.34f), new Vector3(0.32f, height, 0.03f));
        }

        return builder.Build("Flip chart");
    }

    /// <summary>Two lit panels on a tripod.</summary>
    public static Mesh WorkLamp()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0xE8A93A) };
        Tripod(builder, 2.2f, 0.5f);
        foreach (var side in new[] { -0.4f, 0.4f })
        {
            builder.Color = Dark;
            builder.Box(new(side, 2.35f, 0f), new(0.7f, 0.5f, 0.16f));
            builder.Color = Color.Hex(0xFFF6D0);
            builder.Box(new(side, 2.35f, 0.09f), new(0.58f, 0.38f, 0.02f));
        }

        return builder.Build("Work lamp");
    }

    private static void Tripod(MeshBuilder builder, float height, float spread)
    {
        for (var leg = 0; leg < 3; leg++)
        {
            builder.Bar(CityShapes.Outward((leg + 0.5f) * MathF.Tau / 3f) * spread, Maths.Up * height, 0.06f);
        }
    }
}
