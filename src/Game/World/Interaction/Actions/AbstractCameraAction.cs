/*
 * Resolves the camera manager and the player provider through the OnInitialize hook of
 * InitializedAction, so Initialize must run before a derived step uses either of them in Invoke.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Cameras;
using Skyline.Units.Player;

namespace Skyline.World.Interaction.Actions;

/// <summary>The base of steps that switch the camera.</summary>
public abstract class AbstractCameraAction : InitializedAction
{
    protected ICameraManager CameraManager { get; private set; } = null!;

    protected IPlayerProvider PlayerProvider { get; private set; } = null!;

    protected override void OnInitialize(Container container)
    {
        CameraManager = container.Resolve<ICameraManager>();
        PlayerProvider = container.Resolve<IPlayerProvider>();
    }
}
