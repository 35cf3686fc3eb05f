using System.Numerics;
using Skyline.Engine.Core.Injection;

namespace Skyline.Presentation.Cameras;

/// <summary>
/// Gives every mode a camera of its own, and leaves each as it was made. The game uses <see cref="SingleCameraManager"/> instead.
/// </summary>
public sealed class CameraManager : AbstractCameraManager
{
    private IThirdPersonCameraConfig _thirdPersonConfig = null!;

    /// <summary>For each mode, those that go on looking the way it did.</summary>
    public Dictionary<CameraType, CameraType[]> TransitionsAllowedSetAxisRotations { get; init; } = [];

    [Inject]
    public void Construct(IThirdPersonCameraConfig config) => _thirdPersonConfig = config;

    public override void SetCamera(CameraType nextCameraType)
    {
        if (nextCameraType == CurrentCamera)
        {
            return;
        }

        SetGameCameraConfiguration(nextCameraType);
        TrySetNextCameraAxisRotations(nextCameraType);
        TrySetNextCameraPosition(nextCameraType, CurrentCamera);
        CurrentCamera = nextCameraType;
        SetActiveCamera();
    }

    public override void SetCameraDamping(CameraType camera, Vector3 damping, bool setImmediately)
    {
    }

    public override void CompleteCurrentBlend()
    {
    }

    public override void SetCurrentFOV(float fov)
    {
    }

    private void SetGameCameraConfiguration(CameraType next)
    {
        if (next == CameraType.Lobby)
        {
            GetCamera(CameraType.Game)?.Reset();
        }
        else
        {
            GetCamera(CameraType.Game)?.SetConfig(_thirdPersonConfig);
        }
    }

    private void TrySetNextCameraAxisRotations(CameraType next)
    {
        if (TransitionsAllowedSetAxisRotations.TryGetValue(CurrentCamera, out var allowed) && allowed.Contains(next))
        {
            GetCamera(next)?.AxisRotations = PlayerCamera.AxisRotations;
        }
    }
}
