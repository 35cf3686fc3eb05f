using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>A camera behind the player's hero.</summary>
public interface IThirdPersonCamera : ICamera
{
    IThirdPersonCameraConfig Config { get; }

    SceneObject? FollowedTraget { get; }

    bool EnabledInput { get; set; }

    Vector2 AxisRotationsInput { get; set; }

    /// <summary>Along the ground: x and z, of length 1; zero where the camera looks straight down.</summary>
    Vector2 Forward { get; }

    Vector3 Position { get; }

    FreeLookCamera? FreeLookCamera { get; }

    VirtualCamera? VirtualCamera { get; }

    Vector3 Damping { get; set; }

    void SetLookDirection(Vector3 direction);

    void MoveTargetToFrame(SceneObject target, Vector3 directionToTarget, float duration);

    void SetConfig(IThirdPersonCameraConfig config);

    void Shake(float scale);

    void Shake(float scale, float duration);
}
