using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>A paper dragon that lies across the canal and the roofs, from the western quay to the market, and can be run along.</summary>
internal static class PaperDragon
{
    private const int Pieces = 60;
    private const float Width = 3.8f;
    private const float HeadScale = 1.3f;

    /// <summary>The pieces over which its tail narrows, and how much wider it is where one gets on.</summary>
    private const int TailPieces = 8;
    private const float TailFlare = 16f;

    /// <summary>A way in from the side is left at the foot.</summary>
    private const int FirstRail = 1;

    /// <summary>The line of its back, from the middle of Lantern Market's arena.</summary>
    private static readonly Vector3[] Back =
    [
        new(-224.9f, 0.15f, 5.4f), new(-205.4f, 7f, 3.4f), new(-185.4f, 15f, 0.9f), new(-165.4f, 22.5f, -1f), new(-147.4f, 26.5f, -1.4f),
        new(-127.4f, 24.4f, -1.4f), new(-107.4f, 26.6f, -1.2f), new(-87.4f, 25f, 0.7f), new(-67.4f, 22.2f, 1.2f), new(-50f, 18.8f, 1f),
        new(-33.5f, 15.4f, 0.4f), new(-17.5f, 12f, 0f),
    ];

    private static readonly Color Red = Color.Hex(0xE0402F);
    private static readonly Color Orange = Color.Hex(0xF08A24);
    private static readonly Color Gold = Color.Hex(0xFFC531);
    private static readonly Color Cream = Color.Hex(0xF6EAD2);
    private static readonly Color Dark = Color.Hex(0x33262A);

    /// <summary>From the foot of its tail over its humps to its nose.</summary>
    public static IReadOnlyList<Vector3> Way => [Back[0], Back[2], Back[4], Back[6], Back[8], Back[^1]];

    public static ITemplate CreateTemplate(Material paint)
    {
        var body = new MeshLods(static () => [BuildBody()], float.PositiveInfinity);
        var ends = new MeshLods(static () => [BuildEnds()], float.PositiveInfinity);

        // Its back is ground to run on, and doesn't fade near the camera as props do.
        var ground = new Material("Paper dragon's back", ShaderKind.Matte);
        return new Template<MeshRenderer>(nameof(PaperDragon), () =>
        {
            var dragon = new SceneObject(nameof(PaperDragon));
            for (var i = 0; i < Pieces; i++)
            {
                var (from, to) = (PointAt(i), PointAt(i + 1));
                AddBox(dragon, from, to, new Vector3(WidthAt(i + 0.5f), 1f, Vector3.Distance(from, to) + 0.2f));
                if (i >= FirstRail)
                {
                    AddRails(dragon, i);
                }
            }

            var nose = PointAt(Pieces);
            AddBox(dragon, nose, nose + Ahead(Pieces) * (4.6f * HeadScale), new Vector3(2.2f, 1f, 4.6f) * HeadScale);
            dragon.Add(new MeshRenderer(body, ground));
            return dragon.Add(new MeshRenderer(ends, paint) { OutlineWidth = 0.03f }).Object;
        });
    }

    private static void AddBox(SceneObject dragon, Vector3 from, Vector3 to, Vector3 size)
    {
        var piece = new SceneObject("Back", dragon)
        {
            Layer = UnitUtils.EnvironmentLayer,
            LocalPosition = (from + to) * 0.5f,
            LocalRotation = Maths.LookRotation(to - from),
        };
        piece.Add(new BoxCollider { Center = Maths.Up * (size.Y * -0.5f), Size = size });
    }

    /// <summary>Along both rows of fins, so that whoever only runs ahead stays on its back.</summary>
    private static void AddRails(SceneObject dragon, int piece)
    {
        foreach (var side in new[] { -0.5f, 0.5f })
        {
            var (from, to) = (OnEdge(piece, side), OnEdge(piece + 1f, side));
            var rail = new SceneObject("Rail", dragon)
            {
                Layer = UnitUtils.AreaLayer,
                Tag = WorldLayers.UnwalkableTag,
                LocalPosition = (from + to) * 0.5f,
                LocalRotation = Maths.LookRotation(to - from),
            };
            rail.Add(new BoxCollider { Center = Maths.Up * 0.4f, Size = new Vector3(0.2f, 1f, Vector3.Distance(from, to) + 0.2f) });
        }
    }

    private static Mesh BuildBody()
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < Pieces; i++)
        {
            AddPiece(builder, i);
        }

        return builder.Build("Paper dragon's body");
    }

    private static Mesh BuildEnds()
    {
        var builder = new MeshBuilder();
        AddTail(builder);
        AddHead(builder);
        return builder.Build("Paper dragon's head and tail");
    }

    /// <summary>One paper hoop of the body, with a fin on either side of the path along its back.</summary>
    private static void AddPiece(MeshBuilder builder, int piece)
    {
        Vector2[] hoop = [new(-0.4f, 0f), new(0.4f, 0f), new(0.62f, -0.4f), new(0.34f, -0.86f), new(-0.34f, -0.86f), new(-0.62f, -0.4f)];
        for (var side = 0; side < hoop.Length; side++)
        {
            var next = (side + 1) % hoop.Length;
            builder.Color = side switch { 0 => piece % 2 == 0 ? Gold : Orange, 3 => Cream, _ => piece % 2 == 0 ? Red : Red * 0.86f };
            builder.Polygon(On(hoop[side], 0f), On(hoop[side], 1f), On(hoop[next], 1f), On(hoop[next], 0f));
        }

        builder.Color = Gold;
        foreach (var side in new[] { -0.5f, 0.5f })
        {
            var (from, to) = (OnEdge(piece + 0.1f, side), OnEdge(piece + 0.9f, side));
            builder.DoubleSidedPolygon(from, from + Maths.Up * (0.35f * Width) + (from - PointAt(piece)) * 0.12f, to);
            if (piece < TailPieces)
            {
                builder.Color = piece % 2 == 0 ? Red : Gold;
                var brim = new Vector2(side * 0.8f, 0f);
                builder.DoubleSidedPolygon(On(brim, 0f), On(brim, 1f), OnEdge(piece + 1f, side), OnEdge(piece, side));
                builder.Color = Gold;
            }
        }

        Vector3 On(Vector2 spot, float along)
        {
            var at = piece + along;
            var right = Vector3.Normalize(Vector3.Cross(Maths.Up, Ahead(at)));
            return PointAt(at) + (right * spot.X + Maths.Up * spot.Y) * Width;
        }
    }

    /// <summary>Feathers on both sides of the way up.</summary>
    private static void AddTail(MeshBuilder builder)
    {
        var root = PointAt(0f);
        foreach (var feather in new[] { -4, -3, -2, 2, 3, 4 })
        {
            var (sin, cos) = MathF.SinCos(feather * 0.3f);
            var (tip, side) = (new Vector3(-1.5f, cos * 10f, sin * 10f), new Vector3(0f, -sin, cos) * 1.1f);
            builder.Color = feather % 2 == 0 ? Red : Gold;
            builder.DoubleSidedPolygon(root, root + tip * 0.6f - side, root + tip, root + tip * 0.6f + side);
        }
    }

    private static void AddHead(MeshBuilder builder)
    {
        builder.Transform = Matrix4x4.CreateScale(HeadScale) * Matrix4x4.CreateFromQuaternion(Maths.LookRotation(Ahead(Pieces)))
            * Matrix4x4.CreateTranslation(PointAt(Pieces));
        builder.Color = Red;
        builder.Box(new(0f, -0.9f, 1.2f), new(3f, 1.8f, 2.6f)).Box(new(0f, -0.6f, 3.5f), new(2.2f, 1.2f, 2.2f));
        builder.Color = Orange;
        builder.Box(new(0f, -2.3f, 2.8f), new(2f, 0.4f, 3.4f));
        builder.Color = Cream;
        for (var tooth = -2; tooth <= 2; tooth++)
        {
            builder.Cylinder(new(tooth * 0.42f, -2.1f, 4.2f), 0.5f, 0.14f, 0.02f, 4);
        }

        foreach (var side in new[] { -1f, 1f })
        {
            builder.Color = Cream;
            builder.Sphere(new(side * 1.25f, 0.1f, 2f), new(0.62f), 6, 10).Sphere(new(side * 1.3f, -0.8f, 0f), new(0.5f, 1f, 0.9f), 4, 6);
            builder.Color = Dark;
            builder.Sphere(new(side * 1.4f, 0.18f, 2.45f), new(0.28f), 4, 8).Sphere(new(side * 0.6f, -0.2f, 4.55f), new(0.2f), 4, 6);
            builder.Color = Gold;
            builder.Bar(new(side * 1f, 0f, 0.6f), new(side * 1.7f, 2f, -0.8f), 0.34f)
                .Bar(new(side * 1.7f, 2f, -0.8f), new(side * 1.5f, 3f, -0.4f), 0.24f)
                .Bar(new(side * 1f, -0.7f, 4.4f), new(side * 2.6f, -0.2f, 5.4f), 0.12f)
                .Bar(new(side * 2.6f, -0.2f, 5.4f), new(side * 3.4f, -1.4f, 4.8f), 0.1f);
            for (var tuft = 0; tuft < 5; tuft++)
            {
                var height = 0.5f - tuft * 0.6f;
                builder.DoubleSidedPolygon(
                    new(side * 1.4f, height, 0.2f), new(side * 1.4f, height - 0.7f, 0.2f), new(side * 2.7f, height - 0.1f, -1.6f));
            }
        }

        builder.Transform = Matrix4x4.Identity;
    }

    private static float WidthAt(float piece) => Width + TailFlare * MathF.Max(1f - piece / TailPieces, 0f);

    /// <summary>A side of -0.5 or 0.5 is an edge of the way along its back.</summary>
    private static Vector3 OnEdge(float piece, float side) =>
        PointAt(piece) + Vector3.Normalize(Vector3.Cross(Maths.Up, Ahead(piece))) * (side * WidthAt(piece));

    private static Vector3 Ahead(float piece) => Vector3.Normalize(PointAt(piece + 0.05f) - PointAt(piece - 0.05f));

    /// <summary>A point on a smooth curve through the back's points.</summary>
    private static Vector3 PointAt(float piece)
    {
        var along = piece / Pieces * (Back.Length - 1);
        var i = Math.Clamp((int)along, 0, Back.Length - 2);
        var t = along - i;
        var (a, b, c, d) = (Back[Math.Max(i - 1, 0)], Back[i], Back[i + 1], Back[Math.Min(i + 2, Back.Length - 1)]);
        return 0.5f * (2f * b + (c - a) * t + (2f * a - 5f * b + 4f * c - d) * (t * t) + (3f * b - a - 3f * c + d) * (t * t * t));
    }
}
