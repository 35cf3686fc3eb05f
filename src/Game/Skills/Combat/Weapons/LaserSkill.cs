using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>A beam that the stick sweeps. It keeps hitting its target until another unit crosses it.</summary>
public sealed class LaserSkill(IUnit unit, LaserSkillModel data, IConfigProviderService configProviderService, IInputManager inputManager)
    : AbstractActiveSkill<LaserSkillModel>(unit, data, configProviderService)
{
    private const float HitInterval = 0.1f;

    private readonly CoroutineContainer _rotateUnitRoutine = new();
    private readonly CoroutineContainer _findAndDamageTargetsRoutine = new();
    private EffectPoolableElement? _laserEffect;

    private IUnit? FirstTarget => FoundTargets.FirstIfExists();

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        base.IsAvailable(family, buttonState) && (FirstTarget is not null || !Unit.State.InBattle.Value);

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(FirstTarget);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        StateMachine.Enter<TurnToTarget, SceneObject?>(FirstTarget?.Body.Transform);
        yield return StartTrigger(Data.AnimationBegin);
        _rotateUnitRoutine.Start(
            StateMachine.Enter<RotateUnitState, Func<Vector2>, float>(() => inputManager.Input.Value, Data.RotationSpeed).Play());
        Unit.Animator.SetTrigger(Data.AnimationLoop);
        yield return Wait.Seconds(Data.LaserDuration);
        StateMachine.Exit();
        yield return StartTrigger(Data.AnimationComplete);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        UnregisterAnimatorEvents();
        DisableLaser();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == Data.EnableLaserAnimationEvent)
        {
            _laserEffect ??= Unit.Animator.CreateAndPlayEffect(Data.LaserEffect);
            if (FirstTarget is { } target)
            {
                _findAndDamageTargetsRoutine.Start(DamageTargetAndFindNext(target));
            }
        }
        else if (eventName == Data.DisableLaserAnimationEvent)
        {
            DisableLaser();
        }
    }

    private void DisableLaser()
    {
        _rotateUnitRoutine.Stop();
        _findAndDamageTargetsRoutine.Stop();
        if (_laserEffect.Exists())
        {
            _laserEffect.ReturnElement();
        }

        _laserEffect = null;
    }

    private IEnumerator DamageTargetAndFindNext(IUnit current)
    {
        while (Unit.IsExist)
        {
            Unit.SendDamageTo(current, ConstructDamage(Data.Combo.Attacks[0]));
            yield return Wait.Seconds(HitInterval);
            current = FindTargetForward() ?? current;
        }
    }

    private IUnit? FindTargetForward() =>
        Unit.IsExist
            && Unit.Detector.HasRayHit(new Ray(UnitBody.ColliderCenter, UnitBody.Forward), Data.LaserDistance, Data.LaserLayer, out var hit)
            ? hit.Object.Get<IUnit>()
            : null;
}
