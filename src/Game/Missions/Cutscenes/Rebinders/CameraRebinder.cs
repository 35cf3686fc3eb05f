using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Presentation.Cameras;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Binds the game's cutscene camera in place of a dummy, and switches back to the game camera at the end.</summary>
public sealed class CameraRebinder : AbstractCameraRebinder
{
    /// <summary>The dummy.</summary>
    public required SceneObject CameraTransform { get; init; }

    protected override object KeyObject => CameraTransform;

    protected override object TargetObject => CutsceneCamera.Transform;

    public override void Rebind(TimelineDirector director)
    {
        CameraManager.SetCamera(CameraType.CutsceneCamera);
        TakeCamera();
        base.Rebind(director);
    }

    public override void Complete() => CameraManager.SetCamera(CameraType.Game);

    protected override void OnPrepare(Container container)
    {
        base.OnPrepare(container);
        CameraTransform.IsActive = false;
    }
}
