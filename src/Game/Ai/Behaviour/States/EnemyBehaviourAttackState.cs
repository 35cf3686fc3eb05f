using System.Collections;
using System.Numerics;
using Skyline.Ai.Series;
using Skyline.Ai.Tokens;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy plays one attack series for its token: for each step it gets in range, warns the player and uses the skill.</summary>
public sealed class EnemyBehaviourAttackState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    /// <summary>Seconds without progress after which an enemy leaves its token to one who can reach the target.</summary>
    private const float MaxStallTime = 1.5f;

    /// <summary>Metres along a complete path that count as progress.</summary>
    private const float MinProgress = 0.5f;

    private readonly CoroutineContainer _coroutineContainer = new();
    private readonly CoroutineContainer _deadListenerRoutine = new();

    private IBot Bot => EnemyController.Bot;

    /// <summary>
    /// A new health stage stuns without a hit, so nothing else would end the series. It also makes invulnerable, and that stays when a
    /// strike on the enemy ends the stun. One who is beaten in the air is dead only after his fall.
    /// </summary>
    private bool IsHeld => EnemyUnit.State.Attributes.Has(UnitAttributesUtility.Stunned)
        || EnemyUnit.State.Attributes.Has(UnitAttributesUtility.Dying)
        || EnemyUnit.State.Attributes.Has(UnitAttributesUtility.Invulnerable);

    private bool IsUnitRun => EnemyUnit.Movement.Settings.Stats.RunByDefaultAtSkill;

    public override void Enter()
    {
        EnemyUnit.Body.OnUnitDisable += UnitDisabled;
        NotifyAllies(Configuration.NotifyAlliesDistance);
        SetAgroState(true);
        _deadListenerRoutine.Start(ListenDeadAttribute());
    }

    public override void OnUpdate()
    {
        if (!_coroutineContainer.IsPlaying)
        {
            _coroutineContainer.Start(Routine());
        }
    }

    public override void Exit()
    {
        if (Bot.Token is { } token)
        {
            token.Interrupt();
            Bot.TryReturnToken();
        }

        EnemyUnit.State.ResetThreat();
        _coroutineContainer.Stop();
        _deadListenerRoutine.Stop();
        EnemyUnit.Body.OnUnitDisable -= UnitDisabled;
        SetAgroState(false);
    }

    private void UnitDisabled(IUnit unit) => Exit();

    /// <summary>The series is not stepped by the controller, so it would outlast death and a pause of the AI.</summary>
    private IEnumerator ListenDeadAttribute()
    {
        while (true)
        {
            if (_coroutineContainer.IsPlaying
                && (!EnemyController.IsAlive || !EnemyController.EnableAI || UnitUtils.HasAttribute(EnemyUnit, UnitAttributesUtility.Dead)))
            {
                _coroutineContainer.Stop();
                EnemyUnit.State.ResetThreat();
            }

            yield return null;
        }
    }

    private IEnumerator Routine()
    {
        yield return null;
        if (Bot.Token is not null && EnemyUnit.CanUseSkill && !EnemyUnit.CombatManager.ActiveSkills.HasRunningSkill)
        {
            EnemyController.LookAtTarget();
            if (EnemyController.SeriesSystem!.TryGetAvailableSeries(out var series))
            {
                yield return SeriesRoutine(series);
                yield break;
            }
        }

        // Without a series the bot would cling to its token for good.
        if (!EnemyController.SeriesSystem!.TryGetAvailableSeries(out _))
        {
            Bot.Token?.Interrupt();
        }

        Bot.TryReturnToken();
    }

    private IEnumerator SeriesRoutine(ISkillsSeries series)
    {
        foreach (var step in series)
        {
            State.KeepInRange = step.UseSkillDistance;
            var progress = (EnemyTransform.Position, Time: Now);
            while (!IsHeld && !ValidRangeBehaviour())
            {
                if (Movement.IsPathComplete && Vector3.Distance(EnemyTransform.Position, progress.Position) >= MinProgress)
                {
                    progress = (EnemyTransform.Position, Now);
                }
                else if (Now - progress.Time > MaxStallTime || EnemyController.StallTime > MaxStallTime)
                {
                    Movement.StopMovement();
                    Bot.Token?.Interrupt();
                    Rest();
                    yield break;
                }

                DetectTarget(MaxDetectRadiusSqr, changeTargets: true);
                yield return null;
            }

            yield return WaitAttackDelay(step);
            if (IsHeld)
            {
                Bot.Token?.Interrupt();
                Rest();
                yield break;
            }

            var skill = step.Skill;

            // A boss's new stage may just have begun with it.
            if (skill.Status != SkillStatus.Running)
            {
                EnemyUnit.State.SetThreat(UnitUtils.MinimalThreat);
                skill.Use(ButtonState.None);
            }

            while (skill.Status == SkillStatus.Running)
            {
                DetectTarget(MaxDetectRadiusSqr, changeTargets: false);
                yield return null;
            }

            EnemyUnit.State.ResetThreat();
        }

        EnemyController.SeriesSystem!.OnSeriesUsed();
        Bot.Token?.Use();
        Rest();
    }

    private void Rest()
    {
        Bot.TryReturnToken();
        State.AllowedToAttackTime = Now + State.AttackCooldown;
    }

    private IEnumerator WaitAttackDelay(ISkillsSeriesStep step)
    {
        if (!State.Features.IsActiveAttackDelay)
        {
            yield break;
        }

        var delay = RandomUtility.GetRandom(step.UseSkillDelay);
        for (var time = 0f; time < delay;)
        {
            DetectTarget(MaxDetectRadiusSqr, changeTargets: true);
            EnemyController.LookAtTarget();
            time += Runtime.Current.Clock.FrameTime;
            EnemyUnit.State.SetThreat(time / delay * UnitUtils.MinimalThreat);
            yield return null;
        }
    }

    /// <summary>Moves toward the middle of the step's range; true once the enemy stands within it.</summary>
    private bool ValidRangeBehaviour()
    {
        if (State.Target is not { IsExist: true, IsActive: true } target)
        {
            Movement.StopMovement();
            return false;
        }

        if (State.KeepInRange.IsBetween(UnitUtils.HorizontalDistanceToCollider(EnemyUnit, target)))
        {
            Movement.StopMovement();
            return true;
        }

        var targetPosition = target.Body.Position;
        var direction = (EnemyTransform.Position - targetPosition).Flat().Normalized();
        var distance = State.KeepInRange.MedianPosition() + target.Body.Radius + EnemyUnit.Body.Radius;
        Movement.MoveAndLook(targetPosition + direction * distance, targetPosition, IsUnitRun);
        return false;
    }
}
