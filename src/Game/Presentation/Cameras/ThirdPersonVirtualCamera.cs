using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>A camera of its own for moments in which the player doesn't turn it.</summary>
public sealed class ThirdPersonVirtualCamera : AbscractVirtualCamera, IThirdPersonCamera
{
    public IThirdPersonCameraConfig Config { get; private set; } = null!;

    public FreeLookCamera? FreeLookCamera => null;

    public VirtualCamera VirtualCamera => Camera;

    /// <summary>Kept, but without effect.</summary>
    public Vector3 Damping { get; set; }

    public void SetConfig(IThirdPersonCameraConfig config) => Config = config;

    public void SetLookDirection(Vector3 direction)
    {
    }

    public void MoveTargetToFrame(SceneObject target, Vector3 directionToTarget, float duration)
    {
    }
}
