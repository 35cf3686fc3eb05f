using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Geometry;

/// <summary>Camera-relative positions and directions.</summary>
public static class CameraUtility
{
    /// <summary>Whether a position projects onto the screen; also true for points directly behind the camera.</summary>
    public static bool InCameraView(Camera cam, Vector3 worldPosition)
    {
        var seen = cam.WorldToViewport(worldPosition);
        return seen is { X: >= 0f and <= 1f, Y: >= 0f and <= 1f };
    }

    /// <summary>Converts stick input to a camera-relative ground direction.</summary>
    public static Vector2 ConvertToCameraDirection(Vector2 direction, Vector2 cameraForward)
    {
        var stick = direction.Normalized();
        return direction.IsZero()
            ? Vector2.Zero
            : new Vector2(cameraForward.X * stick.Y + cameraForward.Y * stick.X, cameraForward.Y * stick.Y - cameraForward.X * stick.X);
    }
}
