/*
 * Moves the hero at once to a point in front of the target. Invoke first ends what they were
 * doing: it removes movement attributes, gets them up, interrupts combat and stops their motion,
 * and only then sets the position. The target is the constructor's object, unless Initialize is
 * given a unit, whose transform replaces it.
 */
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.World.Interaction.Actions;

/// <summary>Puts the hero on the ground in front of an object, whatever they were doing.</summary>
public sealed class TeleportPlayerToTargetAction(float distanceToObject, SceneObject? targetObject = null) : InitializedAction
{
    private static readonly UnitAttribute[] AttributesToRemove =
    [
        UnitAttributesUtility.InAir, UnitAttributesUtility.FloatInAir, UnitAttributesUtility.MovingToWall, UnitAttributesUtility.Climbing,
        UnitAttributesUtility.WallRunning, UnitAttributesUtility.Falling, UnitAttributesUtility.Evading,
    ];

    private IPlayerProvider _playerProvider = null!;
    private SceneObject? _targetObject = targetObject;

    public override Task Invoke(CancellationToken token)
    {
        var (player, target) = (_playerProvider.Player!, AssertUtils.Required(_targetObject));
        player.State.DisableMovementInput = false;
        player.State.Attributes.TryRemove(AttributesToRemove);
        UnitUtils.GetUp(player);
        player.CombatManager.InterruptAll();
        player.Movement.StopMove();
        // Speed left from a fall or a jump would carry the hero away from the new place.
        player.Body.Velocity = Vector3.Zero;
        // Depends on where the target faces, not on where the hero was: a target at (10, 0, 5)
        // facing (0, 0, 1) with distance 2 gives (10, 0, 7).
        player.Body.Transform!.Position = target.Position + target.Forward * distanceToObject;
        return NextFrame();
    }

    protected override void InitializeUnit(IUnit unit) => _targetObject = unit.Body.Transform;

    protected override void OnInitialize(Container container) => _playerProvider = container.Resolve<IPlayerProvider>();
}
