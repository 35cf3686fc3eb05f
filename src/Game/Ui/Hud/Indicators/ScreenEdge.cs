using System.Numerics;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>Pins off-screen points to an ellipse inside the screen. All points are relative to the screen's centre.</summary>
public static class ScreenEdge
{
    /// <summary>Where the ray to a point leaves a rectangle, and the ray's angle in radians.</summary>
    /// <param name="point">Its z is the depth; a point behind the camera is mirrored.</param>
    /// <param name="bounds">Half the rectangle's size.</param>
    public static (Vector2 Position, float Angle) GetOffScreenPosition(Vector3 point, Vector2 bounds)
    {
        var direction = point.Z < 0f ? -point.AsVector2() : point.AsVector2();
        if (direction == Vector2.Zero)
        {
            direction = -Vector2.UnitY;
        }

        var scale = bounds / Vector2.Abs(direction);
        return (direction * MathF.Min(scale.X, scale.Y), MathF.Atan2(direction.Y, direction.X));
    }

    /// <summary>Moves a point of the rectangle's edge across to the ellipse, and up or down no farther than to it.</summary>
    /// <param name="point">Any but the centre.</param>
    /// <param name="axes">Half the ellipse's size.</param>
    public static Vector2 FindIndicatiorScreenPoint(Vector2 point, Vector2 axes)
    {
        var x = point.X / (point / axes).Length();
        var height = axes.Y * MathF.Sqrt(MathF.Max(0f, 1f - x * x / (axes.X * axes.X)));
        return new Vector2(x, Math.Clamp(point.Y, -height, height));
    }
}
