using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Lightning;

/// <summary>Fires a beam from the unit's tool and keeps it on one target.</summary>
public sealed class LightningHammerSkill(IUnit unit, LightningHammerSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<LightningHammerSkillModel>(unit, data, configProviderService)
{
    private readonly CoroutineContainer _lightRotationRoutine = new();
    private IUnit? _selectedTarget;
    private SceneObject? _lightEffect;

    private IUnit? Target => _selectedTarget is { IsExist: true } ? _selectedTarget : null;

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(_selectedTarget = FoundTargets.FirstIfExists());
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        StateMachine.Enter<TurnToTarget, SceneObject?>(Target?.Body.Transform);
        yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.Animation).Play();
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        Unit.Animator.AnimatorEvent(Data.DisableHammerEvent);
        DestroyEffect();
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == Data.PlayEffectTrigger)
        {
            PlayEffect();
            Unit.SendDamageTo(Target, ConstructDamage(Data.Damage));
            Target?.Animator.CreateAndPlayEffect(Data.ExtraImpactEffect);
        }
        else if (eventName == Data.StopEffectTrigger)
        {
            DestroyEffect();
        }
    }

    private void PlayEffect()
    {
        if (Unit.Animator.GetBone(Data.HammerRootPath) is null
            || Unit.Animator.CreateAndPlayEffect(Data.LightEffect)?.Object is not { } beam)
        {
            return;
        }

        var length = Target is null ? Data.NoTargetEffectDistance : UnitUtils.DistanceBetweenCenters(Unit, Target);
        foreach (var path in Data.EffectsForScale)
        {
            beam.FindDescendant(path)?.LocalScale = new Vector3(1f, 1f, length * Data.EffectLengthScale);
        }

        _lightEffect = beam;
        beam.LookAt(UnitBody.ColliderCenter + UnitBody.Forward * Data.NoTargetEffectDistance);
        _lightRotationRoutine.Start(KeepOnTarget(beam));
    }

    private IEnumerator KeepOnTarget(SceneObject beam)
    {
        while (beam.IsAlive && Target?.GetChest() is { } chest)
        {
            beam.LookAt(chest.Position);
            yield return null;
        }
    }

    private void DestroyEffect()
    {
        _lightRotationRoutine.Stop();
        if (_lightEffect.Exists())
        {
            _lightEffect.Require<EffectPoolableElement>().ReturnElement();
        }

        _lightEffect = null;
    }
}
