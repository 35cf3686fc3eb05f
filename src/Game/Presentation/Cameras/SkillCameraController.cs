using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>Hands the view to a skill's own camera while its object is active.</summary>
public sealed class SkillCameraController : Component
{
    private ICameraManager _cameraManager = null!;

    [Inject]
    public void Construct(ICameraManager cameraManager) => _cameraManager = cameraManager;

    protected override void OnEnabled() => _cameraManager.SetCamera(CameraType.None);

    protected override void OnDisabled() => _cameraManager.SetCamera(CameraType.Game);
}
