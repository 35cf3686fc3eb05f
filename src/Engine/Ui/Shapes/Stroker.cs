using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>Turns lines into shapes of a certain width, with round joints and ends.</summary>
internal static class Stroker
{
    private const int JointCorners = 16;

    public static Contours Outline(Contours lines, float radius, bool closes)
    {
        var shape = new Contours(1f);
        for (var contour = 0; contour < lines.Count; contour++)
        {
            var points = lines[contour];
            for (var i = 0; i < points.Length; i++)
            {
                AddJoint(shape, points[i], radius);
                if (i + 1 < points.Length || (closes && points.Length > 2))
                {
                    AddPiece(shape, points[i], points[(i + 1) % points.Length], radius);
                }
            }
        }

        return shape;
    }

    private static void AddPiece(Contours shape, Vector2 from, Vector2 to, float radius)
    {
        var direction = (to - from).Normalized();
        var side = new Vector2(direction.Y, -direction.X) * radius;
        shape.MoveTo(from + side);
        shape.LineTo(to + side);
        shape.LineTo(to - side);
        shape.LineTo(from - side);
    }

    private static void AddJoint(Contours shape, Vector2 center, float radius)
    {
        for (var i = 0; i < JointCorners; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / JointCorners);
            var point = center + new Vector2(cos, sin) * radius;
            if (i == 0)
            {
                shape.MoveTo(point);
            }
            else
            {
                shape.LineTo(point);
            }
        }
    }
}
