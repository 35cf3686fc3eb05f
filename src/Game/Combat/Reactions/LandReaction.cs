using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>Base of the fall and landing reactions.</summary>
public abstract class LandReaction<T>(IUnit unit) : UnitReaction<T>(unit) where T : UnitReactionData
{
    private const float FloorDistance = 20f;

    private static readonly UnitAttribute[] FlyingDownAttributes = [UnitAttributesUtility.InAir, UnitAttributesUtility.FlyingDown];

    /// <summary>An attack that follows a dodge moves the hero by itself; he falls on after it.</summary>
    protected bool IsHeldUp => UnitUtils.IsPlayer(Unit) && Unit.CombatManager.ActiveSkills.HasRunningSkill;

    protected void BeginFlyingDown()
    {
        UnitUtils.LetGoOfWall(Unit);
        Unit.State.Attributes.TryApply(FlyingDownAttributes);
    }

    protected void EndFlyingDown() => Unit.State.Attributes.TryRemove(FlyingDownAttributes);

    /// <summary>Lets the unit fall freely until it has landed.</summary>
    protected IEnumerator Fall(Func<bool> hasLanded)
    {
        // A dodge lets go of the hero before its clip ends.
        var finished = Unit.CombatManager.ActiveSkills.RunningSkill;
        if (!hasLanded())
        {
            ApplyGravity();
        }

        while (!hasLanded())
        {
            if (!IsHeldUp || Unit.CombatManager.ActiveSkills.RunningSkill == finished)
            {
                Unit.Body.ApplyVelocity(Runtime.Current.Clock.FrameTime);
            }

            yield return null;
        }
    }

    /// <summary>Brings the unit down to a height within a given time, whatever gravity says.</summary>
    protected IEnumerator EaseDown(float height, float duration)
    {
        var start = Unit.Body.Position.Y;
        var elapsed = 0f;
        do
        {
            yield return null;
            elapsed += Runtime.Current.Clock.FrameTime;
            Unit.Body.ForceMoveTo(Unit.Body.Position.WithY(float.Lerp(start, height, elapsed < duration ? elapsed / duration : 1f)));
        }
        while (elapsed < duration);
    }

    /// <summary>The height of the ground below the unit, if it is near enough.</summary>
    protected float? FindFloor(LayerMask layers) =>
        Runtime.Current.Physics.Raycast(Unit.Body.ColliderCenter, -Vector3.UnitY, FloorDistance, layers, out var hit, withTriggers: false)
            ? hit.Point.Y
            : null;
}
