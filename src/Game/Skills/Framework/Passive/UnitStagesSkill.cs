using System.Collections;
using Newtonsoft.Json;
using Skyline.Combat.Weapons;
using Skyline.Engine.Core;
using Skyline.Presentation.Animation;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Framework.Passive;

/// <summary><inheritdoc cref="UnitStagesModel"/> While it changes, nothing can hurt it.</summary>
public sealed class UnitStagesSkill(UnitStagesModel model, IUnit unit) : AbstractPassiveSkill<UnitStagesModel>(model, unit)
{
    /// <summary>Seconds that a stage waits for the unit to come to rest.</summary>
    private const float ChangeStateTimeout = 3f;

    private readonly CoroutineContainer _setStageRoutine = new();
    private int _currentStageIndex = -1;

    private UnitStage? CurrentStage => Model.Stages.ElementAtOrDefault(_currentStageIndex);

    private bool IsReady => Unit is { CanUseSkill: true, CanMove: true, State.IsOnGround: true }
        && Unit.CombatManager is { ActiveSkills.HasRunningSkill: false, ReactionManager.HasActive: false };

    public override void HandleEvent(UnitEvent eventType)
    {
        if (eventType == UnitEvent.HealthChanged)
        {
            CheckHealth();
        }
    }

    protected override void EnableOnUnit()
    {
        CheckHealth();
        Unit.Weapons.Dropped += RestoreStyles;
    }

    protected override void DisableOnUnit()
    {
        Unit.Weapons.Dropped -= RestoreStyles;
        DisableStage();
    }

    private void CheckHealth()
    {
        var health = Unit.Health.Normalize;
        var index = Model.Stages.FindIndex(stage => health >= stage.HealthBorders.Y && health <= stage.HealthBorders.X);
        if (!_setStageRoutine.IsPlaying && index >= 0 && index != _currentStageIndex)
        {
            DisableStage();
            _currentStageIndex = index;
            _setStageRoutine.Start(SwitchTo(Model.Stages[index]));
            Unit.State.HealthStage = index;
        }
    }

    private IEnumerator SwitchTo(UnitStage stage)
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Invulnerable);
        yield return WaitUntilReady();
        if (_currentStageIndex > 0 && !stage.WithoutAnimation && stage.EnableStageAnimation.ParameterName.Length > 0 && Unit.IsExist)
        {
            yield return Hold(Unit.Animator.SetTrigger(stage.EnableStageAnimation));
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.Stunned);
        }

        if (Unit.Animator.IsExist)
        {
            Apply(stage);
        }
    }

    /// <summary>Otherwise the unit would run on through its clip, also after a strand that lets go of it has ended the stun.</summary>
    private IEnumerator Hold(float seconds)
    {
        var clock = Runtime.Current.Clock;
        for (var end = clock.GameTime + seconds; Unit.IsExist && clock.GameTime < end;)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.Stunned);
            Unit.Movement.StopMove();
            yield return null;
        }
    }

    private IEnumerator WaitUntilReady()
    {
        var clock = Runtime.Current.Clock;
        for (var start = clock.GameTime; Unit.IsExist && !IsReady;)
        {
            if (clock.GameTime - start > ChangeStateTimeout)
            {
                // A web, a shock or a hero who leaps at the unit may hold it for longer, and that is no fault.
                if (!Unit.CombatManager.ReactionManager.HasActive && !Unit.State.Attributes.Has(UnitAttributesUtility.Stunned))
                {
                    DevLogs.LogError(
                        $"A unit did not get ready for its stage {_currentStageIndex}: {JsonConvert.SerializeObject(Unit.GetInfo())}");
                }

                yield break;
            }

            yield return null;
        }
    }

    private void Apply(UnitStage stage)
    {
        SetStyles(stage);
        stage.PassiveSkills.ForEach(Unit.CombatManager.PassiveSkills.Add);
        stage.CounterReactions?.CounterReactions.ForEach(Unit.CombatManager.CounterReactions.Add);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Invulnerable);
        Unit.Movement.StopMove();
        if (stage.TransitionSkill is { } skill)
        {
            Unit.CombatManager.ActiveSkills.Use(skill);
        }
    }

    private void DisableStage()
    {
        if (_setStageRoutine.IsPlaying)
        {
            _setStageRoutine.Stop();
            Unit.State.Attributes.TryRemove([UnitAttributesUtility.Invulnerable, UnitAttributesUtility.Stunned]);
        }

        CurrentStage?.PassiveSkills.ForEach(Unit.CombatManager.PassiveSkills.Remove);
        CurrentStage?.CounterReactions?.CounterReactions.ForEach(Unit.CombatManager.CounterReactions.Remove);
    }

    private void RestoreStyles(WeaponController weapon)
    {
        if (CurrentStage is { } stage)
        {
            SetStyles(stage);
        }
    }

    private void SetStyles(UnitStage stage) => Unit.Animator.SetStyles(
        stage.CustomMovement is { Enabled: true } own
            ? new UnitAnimationsStyle(own.IdleDefault, own.IdleSpecial, own.MoveStyle, UnitAnimationStyleType.Battle)
            : Unit.Stats.Preset!.BattleStyle,
        startTrigger: false);
}
