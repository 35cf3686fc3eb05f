/*
 * Switches the camera manager to the game camera and waits one frame, which the token can cancel.
 */
using Skyline.Presentation.Cameras;

namespace Skyline.World.Interaction.Actions;

/// <summary>Returns to the game camera.</summary>
public sealed class ResetCameraAction : AbstractCameraAction
{
    public override Task Invoke(CancellationToken token)
    {
        CameraManager.SetCamera(CameraType.Game);
        return Tasks.NextFrame(token);
    }
}
