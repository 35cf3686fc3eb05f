using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>Chooses among the game's cameras.</summary>
public interface ICameraManager
{
    /// <summary>Raised with the new and the previous camera.</summary>
    event Action<VirtualCamera?, VirtualCamera?>? OnCameraActivate;

    IThirdPersonCamera PlayerCamera { get; }

    ILobbyCamera? LobbyCamera { get; }

    bool IsControlledByJoystick { get; set; }

    void SetCamera(CameraType nextCameraType);

    IThirdPersonCamera? GetCamera(CameraType type);

    void SetLobbyTarget(SceneObject? lobbyLook);

    void SetTarget(SceneObject unit);

    void ResetCameraPosition(IThirdPersonCamera camera);

    void SetCameraDamping(CameraType camera, Vector3 damping, bool setImmediately);

    void CompleteCurrentBlend();

    void EnableCamera2D(bool isEnable);

    void SetCurrentFOV(float fov);
}
