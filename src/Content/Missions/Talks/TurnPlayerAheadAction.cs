using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Units.Player;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Talks;

/// <summary>Has the hero face where the player looks, who may have run past the other before they talked.</summary>
public sealed class TurnPlayerAheadAction(float duration) : InitializedAction
{
    private IPlayerProvider _playerProvider = null!;
    private ICameraManager _cameras = null!;

    public override Task Invoke(CancellationToken token) => Turning.Turn(
        _playerProvider.Player!.Body.Transform!, Maths.Euler(0f, _cameras.GetCamera(CameraType.Game)!.AxisRotations.X, 0f), duration);

    protected override void OnInitialize(Container container)
    {
        _playerProvider = container.Resolve<IPlayerProvider>();
        _cameras = container.Resolve<ICameraManager>();
    }
}
