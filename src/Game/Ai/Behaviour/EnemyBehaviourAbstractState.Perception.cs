/*
 * Gives the behaviour states their senses: it keeps the list of known targets current and picks
 * the one most worth attacking. Each DetectTarget call first drops inactive targets and rescores
 * the rest, then scans the units around if enough time has passed, adding those heard or seen and
 * removing the others. A target's score is its attractiveness times the impact of the available
 * attack series, divided by the seconds the attack would take. Results go into the shared state
 * data, where transitions and other states read them.
 */
using System.Numerics;
using Skyline.Ai.Series;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Ai.Behaviour;

/// <content>Detects targets and chooses among them.</content>
public abstract partial class EnemyBehaviourAbstractState
{
    private static readonly Vector3 EyeOffset = new(0f, 1.5f, 0f);

    /// <summary>Rescores the known targets and, when a scan is due, looks for others. The hearing radius is squared.</summary>
    protected void DetectTarget(float hearingRadius, bool changeTargets)
    {
        CalculateTargetsAttackScore(changeTargets);
        // With no target and no loss on record, resetting the time lifts the wait between scans,
        // so the enemy looks again on each call instead of once per delay.
        if (State.Target is null && !State.IsTargetLost)
        {
            State.LastTargetDetectTime = 0;
        }

        if (!State.IsInitialized || Now < State.LastTargetDetectTime + Configuration.DetectPlayerDelay)
        {
            return;
        }

        State.LastTargetDetectTime = Now;
        var candidates = EnemyUnit.CombatManager.EnemyAround;
        for (var i = 0; i < candidates.Count; i++)
        {
            if (IsTargetDetected(hearingRadius, candidates[i]))
            {
                State.AddTarget(candidates[i]);
            }
            else
            {
                State.RemoveTarget(candidates[i]);
            }
        }

        State.IsTargetLost = State.Target is not { IsExist: true };
    }

    /// <summary>
    /// Hearing alone is enough and is tested first, so a near target is noticed behind the enemy's
    /// back and the sight test is skipped.
    /// </summary>
    private bool IsTargetDetected(float hearingRadius, IUnit? targetUnit) =>
        targetUnit is { IsExist: true }
        && EnemyBehaviourUtility.IsValidTargetState(targetUnit)
        && (CanHearTarget(hearingRadius, targetUnit.Body.Transform)
            || EnemyBehaviourUtility.IsWithinSight(
                EnemyTransform, EyeOffset, Configuration.FieldOfView, Configuration.DetectionDistance, targetUnit,
                Configuration.IgnoreLayersToDetectPlayerBones, Configuration.DetectionBones));

    /// <summary>
    /// Both sides are squares: a radius of 3 arrives as 9, so a target 2.9 away (8.41) is heard.
    /// </summary>
    private bool CanHearTarget(float hearRadius, SceneObject? targetTransform) =>
        targetTransform is not null && Vector3.DistanceSquared(targetTransform.Position, EnemyTransform.Position) <= hearRadius;

    private void CalculateTargetsAttackScore(bool changeTargets)
    {
        ForgetInactiveTargets();
        // Without an available series nothing can be scored, so the current target and the lost
        // flag stay as they are. SeriesSystem must be set before the first call.
        if (!EnemyController.SeriesSystem!.TryGetAvailableSeries(out var series))
        {
            return;
        }

        IUnit? best = null;
        // Starting below zero lets a target with a score of 0 still be chosen; on a tie the
        // earlier one in the list wins.
        var bestScore = -1f;
        foreach (var target in State.TargetsAround)
        {
            var score = State.TargetsAttackScore[target] = GetAttackScore(target, series);
            if (score > bestScore)
            {
                best = target;
                bestScore = score;
            }
        }

        if (changeTargets)
        {
            // Has to run before Target is overwritten. Finding a first target doesn't count as a
            // change, but losing the last one does, and a flag already set stays set.
            State.IsTargetChanged |= State.Target is not null && State.Target != best;
            State.Target = best;
            State.IsTargetLost = false;
        }
    }

    private void ForgetInactiveTargets()
    {
        // Runs backwards so that RemoveAt doesn't make the loop skip the entry that moves up.
        for (var i = State.TargetsAround.Count - 1; i >= 0; i--)
        {
            if (State.TargetsAround[i] is not { IsExist: true, IsActive: true })
            {
                State.TargetsAttackScore.Remove(State.TargetsAround[i]);
                State.TargetsAround.RemoveAt(i);
            }
        }
    }

    private float GetAttackScore(IUnit unitTarget, ISkillsSeries availableSeries) =>
        unitTarget.State.AttractivenessAsTarget * availableSeries.AttackImpact / GetAttackEffort(availableSeries, unitTarget);

    /// <summary>Seconds needed to get within range of the series' first step and attack.</summary>
    private float GetAttackEffort(ISkillsSeries series, IUnit target)
    {
        // At 8 from the target with a skill range of 2 and a speed of 3, the approach takes 2 s,
        // to which the attack time is added. Within range the approach is zero or less and only
        // the attack time counts.
        var approach = UnitUtils.DistanceToCollider(EnemyUnit, target) - Vector2Utility.Max(series[0].UseSkillDistance);
        var stats = EnemyUnit.Movement.Settings.Stats;
        var speed = stats.RunByDefaultAtSkill ? stats.RunSpeed : stats.WalkSpeed;
        return (approach > 0f ? approach / speed : 0f) + series.AttackTime;
    }
}
