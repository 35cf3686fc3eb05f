using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks;

/// <summary>Marks the city's edge with a chain of floats and buoys, just behind the invisible walls.</summary>
internal sealed class BorderVisuals(CityPlan plan, CityBatch canvas)
{
    private const float Span = 24f;
    private const int Floats = 12;

    /// <summary>From farther away the rope is thinner than a pixel, and would flash up across the sea.</summary>
    private const float RopeDistance = 70f;

    private static readonly Color Red = Color.Hex(0xE0492F);
    private static readonly Color White = Color.Hex(0xF0EBE0);

    private readonly MeshLods _link = new((Link(hasRope: true), RopeDistance), (Link(hasRope: false), 420f));

    public void Build()
    {
        var (west, south, east, north) = plan.FullArea.Shrunk(-1f);
        Vector2[] corners = [new(west, south), new(west, north), new(east, north), new(east, south)];
        for (var i = 0; i < corners.Length; i++)
        {
            AddSide(corners[i], corners[(i + 1) % corners.Length]);
        }
    }

    /// <summary>A buoy, and the chain that runs from it along z to the next.</summary>
    private static Mesh Link(bool hasRope)
    {
        var builder = new MeshBuilder { Color = Red };
        builder.Cylinder(Vector3.Zero, 1.1f, 0.9f, 0.6f, 6);
        builder.DoubleSidedPolygon(new(0f, 4.6f, 0f), new(0f, 4f, 1.9f), new(0f, 3.4f, 0f));
        if (hasRope)
        {
            builder.Box(new Vector3(0f, 0.1f, Span * 0.5f), new Vector3(0.1f, 0.1f, Span));
        }

        builder.Color = White;
        builder.Cylinder(Vector3.UnitY * 1.1f, 3.6f, 0.45f, 0.05f, 4);
        for (var i = 1; i < Floats; i++)
        {
            builder.Color = i % 2 == 0 ? Red : White;
            builder.Box(new Vector3(0f, 0.15f, Span * i / Floats), new Vector3(0.5f, 0.5f, 1.1f));
        }

        return builder.Build("Buoy");
    }

    private void AddSide(Vector2 from, Vector2 to)
    {
        var offset = to - from;
        var links = (int)MathF.Round(offset.Length() / Span);
        var shape = Matrix4x4.CreateScale(1f, 1f, offset.Length() / links / Span)
            * Matrix4x4.CreateRotationY(MathF.Atan2(offset.X, offset.Y));
        for (var i = 0; i < links; i++)
        {
            var position = from + offset * i / links;
            var foot = Matrix4x4.CreateTranslation(position.X, CityPlan.WaterHeight, position.Y);
            canvas.Instances.Add(_link, canvas.Plain, shape * foot, Color.White, castsShadow: false);
        }
    }
}
