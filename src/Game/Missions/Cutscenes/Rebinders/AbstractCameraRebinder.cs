using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Cameras;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>A rebinder that films through the game's cutscene camera.</summary>
public abstract class AbstractCameraRebinder : AbstractCutsceneRebinder
{
    protected ICameraManager CameraManager { get; private set; } = null!;

    protected IThirdPersonCamera CutsceneCamera => CameraManager.GetCamera(CameraType.CutsceneCamera)!;

    protected override void OnPrepare(Container container) => CameraManager = container.Resolve<ICameraManager>();

    /// <summary>The engine has one output, which the cutscene mode blanks; and the shots aim the camera, not the hero.</summary>
    protected void TakeCamera()
    {
        ShowWorld();
        CutsceneCamera.VirtualCamera?.LookAt = null;
    }

    protected void ShowWorld() => (CameraManager as SingleCameraManager)?.UpdatePhysicalCameraState(CameraType.Game);
}
