using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Numerics;

namespace Skyline.Utilities.Geometry;

/// <summary>Directions and places as the camera sees them.</summary>
public static class CameraUtility
{
    /// <summary>Whether a place falls onto the screen's rectangle; one straight behind the camera does so too.</summary>
    public static bool InCameraView(Camera cam, Vector3 worldPosition)
    {
        var seen = cam.ToPicture(worldPosition);
        return seen is { X: >= 0f and <= 1f, Y: >= 0f and <= 1f };
    }

    /// <summary>
    /// The ground direction that a stick means, seen from a camera that looks along another: up is ahead, right is to the right.
    /// </summary>
    public static Vector2 ConvertToCameraDirection(Vector2 direction, Vector2 cameraForward)
    {
        var stick = direction.Normalized();
        return direction.IsZero()
            ? Vector2.Zero
            : new Vector2(cameraForward.X * stick.Y + cameraForward.Y * stick.X, cameraForward.Y * stick.Y - cameraForward.X * stick.X);
    }
}
