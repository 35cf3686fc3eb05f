using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>Does nothing, so that enemies never turn the player's camera.</summary>
public sealed class MockCameraManager : ICameraManager
{
    public event Action<VirtualCamera?, VirtualCamera?>? OnCameraActivate
    {
        add { }
        remove { }
    }

    public IThirdPersonCamera PlayerCamera => null!;

    public ILobbyCamera? LobbyCamera => null;

    public bool IsControlledByJoystick { get; set; }

    public void SetCamera(CameraType nextCameraType)
    {
    }

    public IThirdPersonCamera? GetCamera(CameraType type) => null;

    public void SetLobbyTarget(SceneObject? lobbyLook)
    {
    }

    public void SetTarget(SceneObject unit)
    {
    }

    public void ResetCameraPosition(IThirdPersonCamera camera)
    {
    }

    public void SetCameraDamping(CameraType camera, Vector3 damping, bool setImmediately)
    {
    }

    public void CompleteCurrentBlend()
    {
    }

    public void EnableCamera2D(bool isEnable)
    {
    }

    public void SetCurrentFOV(float fov)
    {
    }
}
