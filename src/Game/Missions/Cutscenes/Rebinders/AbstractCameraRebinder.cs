using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Cameras;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>A rebinder that films through the game's cutscene camera.</summary>
public abstract class AbstractCameraRebinder : AbstractCutsceneRebinder
{
    protected ICameraManager CameraManager { get; private set; } = null!;

    protected IThirdPersonCamera CutsceneCamera => CameraManager.GetCamera(CameraType.CutsceneCamera)!;

    protected override void OnPrepare(Container container) => CameraManager = container.Resolve<ICameraManager>();

    /// <summary>Shows the world, which the cutscene mode blanks, and stops aiming at the hero, as the shots aim the camera.</summary>
    protected void TakeCamera()
    {
        ShowWorld();
        CutsceneCamera.VirtualCamera?.LookAt = null;
    }

    protected void ShowWorld() => (CameraManager as SingleCameraManager)?.UpdatePhysicalCameraState(CameraType.Game);
}
