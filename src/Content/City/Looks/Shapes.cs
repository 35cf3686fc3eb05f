using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks;

/// <summary>Shapes of unit size around the origin that more than one thing is made of.</summary>
internal static class Shapes
{
    /// <summary>The part of a roof's width that lies inside its rim.</summary>
    public const float RoofInside = 0.94f;

    /// <summary>The rim of a flat roof, open in its middle.</summary>
    public static Mesh Roof()
    {
        const float rim = RoofInside * 0.5f;
        var builder = new MeshBuilder().Walls(Vector3.Zero, Vector3.One);
        builder.Color = new Color(0.6f, 0.6f, 0.6f);
        builder.Polygon(new(-0.5f, -0.5f, -0.5f), new(0.5f, -0.5f, -0.5f), new(0.5f, -0.5f, 0.5f), new(-0.5f, -0.5f, 0.5f));
        builder.Color = Color.White;
        Vector3[] corners = [new(-1f, 0f, -1f), new(-1f, 0f, 1f), new(1f, 0f, 1f), new(1f, 0f, -1f)];
        for (var i = 0; i < 4; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % 4]);
            builder.Polygon(Up(from * 0.5f), Up(to * 0.5f), Up(to * rim), Up(from * rim));
        }

        return builder.Build("Roof");

        static Vector3 Up(Vector3 point) => point with { Y = 0.5f };
    }
}
