/*
 * Takes the cutscene camera on Rebind and starts a coroutine that copies the pose and field of
 * view of a template camera into it until Complete. Either source may be missing, and with neither
 * the camera is left where it is.
 */
using System.Collections;
using Skyline.Engine.Cameras;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Presentation.Cameras;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Copies a camera of the template into the game's cutscene camera every frame; an inactive one is skipped.</summary>
public sealed class ResetCutsceneCamera : AbstractCameraRebinder
{
    private readonly CoroutineContainer _container = new();

    /// <summary>The source while there is no virtual camera.</summary>
    public Camera? TargetCamera { get; init; }

    /// <summary>
    /// Takes precedence whenever it is set: while it is inactive the camera holds its last pose and
    /// does not fall back to TargetCamera.
    /// </summary>
    public VirtualCamera? TargetVirtualCamera { get; init; }

    public override void Rebind(TimelineDirector director)
    {
        TakeCamera();
        _container.Start(SynchronizeCameras(CutsceneCamera));
    }

    /// <summary>
    /// Ends the copying but does not switch to the game camera, which CameraRebinder or the manager
    /// does.
    /// </summary>
    public override void Complete()
    {
        _container.Stop();
        ShowWorld();
    }

    private IEnumerator SynchronizeCameras(IThirdPersonCamera camera)
    {
        while (true)
        {
            if (TargetVirtualCamera is not null)
            {
                SynchronizeCamera(camera, TargetVirtualCamera.Object, TargetVirtualCamera.FieldOfView);
            }
            else if (TargetCamera is not null)
            {
                SynchronizeCamera(camera, TargetCamera.Object, TargetCamera.FieldOfView);
            }

            yield return null;
        }
    }

    private void SynchronizeCamera(IThirdPersonCamera camera, SceneObject? source, float fieldOfView)
    {
        if (source is { IsActiveInScene: true })
        {
            camera.Transform.SetPositionAndRotation(source.Position, source.Rotation);
            camera.SetFOV(fieldOfView);
            // The manager is given the same value as the camera, so the two agree.
            CameraManager.SetCurrentFOV(fieldOfView);
        }
    }
}
