/*
 * Ends the hero's crouch and current animation, then has Turning.Face rotate them towards the
 * target. The target's position is read once, when Invoke runs, so one that moves during the turn
 * is not followed. A unit passed to Initialize replaces the constructor's object, and one of the
 * two is required.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.World.Interaction.Actions;

/// <summary>Has the hero stand up and face an object.</summary>
public sealed class TurnPlayerToTargetAction(float duration, SceneObject? targetObject = null) : InitializedAction
{
    private IPlayerProvider _playerProvider = null!;
    private SceneObject? _targetObject = targetObject;

    public override Task Invoke(CancellationToken token)
    {
        var player = _playerProvider.Player!;
        player.State.Attributes.TryRemove(UnitAttributesUtility.Crouch);
        player.Animator.InterruptToIdle();
        return Turning.Face(player.Body.Transform!, AssertUtils.Required(_targetObject).Position, duration, token);
    }

    protected override void InitializeUnit(IUnit unit) => _targetObject = unit.Body.Transform;

    protected override void OnInitialize(Container container) => _playerProvider = container.Resolve<IPlayerProvider>();
}
