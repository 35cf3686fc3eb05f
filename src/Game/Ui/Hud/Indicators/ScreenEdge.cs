using System.Numerics;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>Pins off-screen points to the screen's edge. All points are relative to the screen's centre.</summary>
public static class ScreenEdge
{
    /// <summary>
    /// Where the ray to a point leaves a rectangle with the given half extents, and the ray's angle in radians. To a point behind the
    /// camera it leads straight to the side to which one has to turn.
    /// </summary>
    /// <param name="point">Its z is the depth; a point behind the camera is mirrored.</param>
    /// <param name="bounds">Half the rectangle's size.</param>
    public static (Vector2 Position, float Angle) GetOffScreenPosition(Vector3 point, Vector2 bounds)
    {
        var direction = point.Z < 0f ? new Vector2(point.X > 0f ? -1f : 1f, 0f) : point.AsVector2();
        if (direction == Vector2.Zero)
        {
            direction = -Vector2.UnitY;
        }

        var scale = bounds / Vector2.Abs(direction);
        return (direction * MathF.Min(scale.X, scale.Y), MathF.Atan2(direction.Y, direction.X));
    }
}
