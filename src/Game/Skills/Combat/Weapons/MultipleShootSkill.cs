using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Input;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>Fires a shot per press, at the found targets in turn.</summary>
public sealed class MultipleShootSkill(IUnit unit, MultipleShootSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<MultipleShootSkillModel>(unit, data, configProviderService)
{
    private IUnit? _selectedTarget;
    private bool _allowContinue;
    private double _allowedContinueTime;
    private bool _hasEquippedWeapon;

    public override bool TryContinue(ButtonState buttonState)
    {
        // A button that is still down has not been pressed again.
        var isAccepted = buttonState != ButtonState.Hold
            && CanTriggerUse(buttonState)
            && Runtime.Current.Clock.GameTime >= _allowedContinueTime;
        _allowContinue |= isAccepted;
        return isAccepted;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        _allowContinue = true;
        _hasEquippedWeapon = Data.WeaponForEquip is { } weapon && Unit.Weapons.CurrentWeapon?.Preset != weapon;
        if (_hasEquippedWeapon)
        {
            Unit.Weapons.EquipWeapon(Data.WeaponForEquip);
        }

        RegisterAnimatorEvents();
        Unit.Movement.StopMove();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        for (var shot = 0; _allowContinue && shot < Data.ChargesCount; shot++)
        {
            _allowContinue = false;
            Aim(shot);
            yield return Wait.Step;
            var duration = Unit.Animator.SetTrigger(Data.ShootAnimations[Math.Min(shot, Data.ShootAnimations.Length - 1)]);
            _allowedContinueTime = Runtime.Current.Clock.GameTime + duration * Data.AllowContinueAfter;
            yield return Wait.Seconds(duration * Data.SkillDurationScale);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        UnregisterAnimatorEvents();
        _selectedTarget = null;
        if (_hasEquippedWeapon)
        {
            Unit.Weapons.DropCurrentWeapon(destroy: true, Vector3.Zero, startTriggers: false);
        }
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        foreach (var shot in Data.Shoots)
        {
            if (shot.EventName == eventName)
            {
                shot.Fire(Unit, ConstructDamage(shot.Damage), _selectedTarget);
                GlobalAudioPlayer.PlaySFX(shot.SpawnSound);
            }
        }
    }

    private void Aim(int shot)
    {
        _selectedTarget = FoundTargets.Count > 0 && FoundTargets[shot % FoundTargets.Count] is { IsExist: true } target ? target : null;
        TryInitTarget(_selectedTarget);
        if (_selectedTarget is not null)
        {
            Unit.Movement.LookAtTarget(_selectedTarget.Body.ColliderCenter, ignoreState: true);
        }
    }
}
