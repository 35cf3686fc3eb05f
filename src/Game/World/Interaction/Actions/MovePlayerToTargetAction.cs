/*
 * Walks the hero to a mark near an object, one step per frame. Invoke has FindMark choose the spot
 * once, then moves the body until it arrives or MaxSeconds have passed, which limits the walk to
 * roughly 5 units. The target is the constructor's object, unless Initialize is given a unit,
 * whose transform replaces it.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.World.Interaction.Actions;

/// <summary>Has the hero walk to a free spot at a given distance from an object, the one nearest to where they stand.</summary>
public sealed class MovePlayerToTargetAction(float distanceToObject, SceneObject? targetObject = null) : InitializedAction
{
    private const float Speed = 5f;

    /// <summary>Something may stand in the way, and nobody waits for long.</summary>
    private const float MaxSeconds = 1f;

    private IPlayerProvider _playerProvider = null!;
    private ICameraManager _cameras = null!;
    private SceneObject? _targetObject = targetObject;

    public override async Task Invoke(CancellationToken token)
    {
        var player = _playerProvider.Player!;
        var mark = FindMark(AssertUtils.Required(_targetObject), player.Body.Position);
        for (var time = 0f; time < MaxSeconds; time += Runtime.Current.Clock.FrameTime)
        {
            var offset = (mark - player.Body.Position).Flat();
            var step = Speed * Runtime.Current.Clock.FrameTime;
            // The last step is the remaining offset itself, so the body lands on the mark instead
            // of overshooting it: at 0.02 seconds a frame, a step is 0.1 units.
            player.Body.ForceMoveTo(player.Body.Position + (offset.Length() > step ? offset.Normalized() * step : offset));
            if (offset.Length() <= step)
            {
                break;
            }

            player.Body.Forward = offset.Normalized();
            player.Animator.MovementSpeed = 1f;
            await NextFrame();
        }

        // Reached on arrival and on timeout alike, so the walking animation ends either way.
        player.Animator.MovementSpeed = 0f;
    }

    protected override void InitializeUnit(IUnit unit) => _targetObject = unit.Body.Transform;

    protected override void OnInitialize(Container container)
    {
        _playerProvider = container.Resolve<IPlayerProvider>();
        _cameras = container.Resolve<ICameraManager>();
    }

    private Vector3 FindMark(SceneObject target, Vector3 from)
    {
        // A hero almost on top of the target gives no usable direction, so up to 0.1 the target's
        // forward is used. If no mark is found, the hero's own position is returned and the walk
        // ends in its first pass.
        var offset = (from - target.Position).Flat();
        return OpenGround.FindMark(
            target.Position, offset.Length() > 0.1f ? offset : target.Forward, distanceToObject,
            _cameras.GetCamera(CameraType.Game)!.AxisRotations.X) ?? from;
    }
}
