using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Stats;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Combat.Webs.Throwing;

/// <summary>Base of the web throw, with the geometry of the circle on which the thrown object spins.</summary>
public abstract class AbstractWebThrowSkill(IUnit unit, WebThrowSkillModel data, IConfigProviderService configProviderService)
    : AbstractWebSkill<WebThrowSkillModel>(unit, data, configProviderService)
{
    private const float WallClearance = 0.6f;

    protected WebThrowStage ThrowStage { get; set; }

    protected IThrowingObjectBehaviour? ThrowingObjectBehaviour { get; set; }

    /// <summary>Keeps the anchor under the thrower's chest, and knocks off whoever stands on the line to the object.</summary>
    public static IEnumerator ControlTargetAnchorPosition(
        IUnit invokerUnit, WebThrowSkillModel model, SceneObject anchor, SceneObject rotatedTarget, float duration)
    {
        var chest = invokerUnit.GetChest();
        var hits = new CastHit[8];
        for (var elapsed = 0f; elapsed < duration && chest.Exists(); elapsed += Runtime.Current.Clock.FrameTime)
        {
            anchor.Position = chest.Position.WithY(anchor.Position.Y);
            KnockOffAttempt(invokerUnit, model, chest.Position, rotatedTarget, hits);
            yield return null;
        }
    }

    /// <summary>The nearest living enemy at a valid distance, other than the one being thrown.</summary>
    public static IUnit? FindTargetToHit(IUnit invokerUnit, WebThrowSkillModel model, SceneObject throwingObject) =>
        UnitUtils.GetAliveTargets(invokerUnit)
            .Where(enemy => enemy.IsExist && enemy.Body.Transform != throwingObject
                && model.ValidTargetDistance.IsBetween(UnitUtils.DistanceBetweenColliders(invokerUnit, enemy)))
            .MinBy(enemy => UnitUtils.DistanceBetweenColliders(invokerUnit, enemy));

    public static Vector3 CalculateLandPoint(
        IUnit invokerUnit, WebThrowSkillModel model, SceneObject throwingObject, Vector3 initialDirection)
    {
        var throwDirection = FindTargetToHit(invokerUnit, model, throwingObject) is { } target
            ? target.Body.Position - invokerUnit.Body.Position
            : initialDirection * model.ThrowDistance;
        var (direction, length) = (throwDirection.Normalized(), MathF.Max(throwDirection.Length(), model.MinimalThrowDistance));

        // The flight ignores collisions, and would leave an enemy out of reach inside a building.
        if (Runtime.Current.Physics.Raycast(
            invokerUnit.Body.ColliderCenter, direction, length + WallClearance, UnitUtils.EnvironmentLayers, out var wall,
            withTriggers: false))
        {
            length = MathF.Max(wall.Distance - WallClearance, 0f);
        }

        return invokerUnit.Body.Position + direction * length;
    }

    /// <summary>Draws a child of the anchor onto the circle.</summary>
    public static IEnumerator MoveToRotationDistanceRoutine(float duration, SceneObject target, float distance)
    {
        for (var elapsed = 0f; elapsed < duration;)
        {
            yield return null;
            elapsed += Runtime.Current.Clock.FrameTime;
            CorrectDistance(elapsed / duration, target, distance);
        }
    }

    /// <summary>
    /// Degrees clockwise, above 0 and up to 360, until the object is on the side of the circle away from the final position.
    /// </summary>
    public static float GetCorrectAngle(Vector3 rotatedObject, Vector3 rotatingObjectPosition, Vector3 finalPosition)
    {
        var angle = Maths.Heading(rotatingObjectPosition - finalPosition) - Maths.Heading(rotatedObject - rotatingObjectPosition);
        return angle > 0f ? angle : angle + 360f;
    }

    private static void CorrectDistance(float lerp, SceneObject target, float distance) =>
        target.LocalPosition = Vector3.Lerp(target.LocalPosition, target.LocalPosition.Normalized() * distance, MathF.Min(lerp, 1f));

    private static void KnockOffAttempt(IUnit invokerUnit, WebThrowSkillModel model, Vector3 from, SceneObject thrown, Span<CastHit> hits)
    {
        if (invokerUnit.Stats.GetStat(StatsUtility.KNOCK_OFF_THROW_SKILL) <= 0f)
        {
            return;
        }

        var gap = (thrown.Position - from).Flat();
        foreach (var hit in hits[..Runtime.Current.Physics.RaycastAll(from, gap.Normalized(), gap.Length(), model.KnockOffLayerMask, hits)])
        {
            if (hit.Object != thrown && hit.Object.Get<IUnit>() is { } victim && victim != invokerUnit)
            {
                invokerUnit.SendDamageTo(victim, model.KnockOffDamage.SentBy(invokerUnit, model.BreakPriority));
            }
        }
    }
}
