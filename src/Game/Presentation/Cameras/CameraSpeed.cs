using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units.Bodies;

namespace Skyline.Presentation.Cameras;

/// <summary>How fast a body moves away from a camera.</summary>
internal static class CameraSpeed
{
    /// <summary>Metres a second along the view, 0 toward the camera.</summary>
    public static float Of(IUnitBody body, SceneObject camera)
    {
        // On the ground the body is pressed down at full fall speed: that is no movement.
        var velocity = body.IsGrounded ? body.HorizontalVelocity : body.Velocity;
        return MathF.Max(Vector3.Dot(velocity, camera.Forward), 0f);
    }
}
