using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Combat.Weapons;
using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>Draws a weapon for the length of one animation, whose events fire it or strike with it.</summary>
public sealed class EquipAndShootSkill(IUnit unit, EquipAndShootSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<EquipAndShootSkillModel>(unit, data, configProviderService)
{
    private WeaponController? _drawnWeapon;
    private IUnit? _selectedTarget;
    private int _attackIndex;

    private IUnit? Target => _selectedTarget is { IsExist: true } ? _selectedTarget : null;

    protected override void OnUse(ButtonState buttonState)
    {
        _selectedTarget = UnitSearcher.GetUnits() is [var first, ..] ? first : null;
        _attackIndex = 0;
        SpendAttackPower();
        TryInitTarget(_selectedTarget);
        RegisterAnimatorEvents();
        if (Data.AddEvasion)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.Evading);
        }

        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (Target is { } target)
        {
            StateMachine.Enter<TurnToTarget, SceneObject?>(target.Body.Transform);
            if (Data.ShouldSlideToTarget && UnitUtils.DistanceBetweenColliders(Unit, target) > Data.DistanceToSlide)
            {
                yield return SlideTo(target);
            }
        }

        yield return StartTrigger(Data.ShootCombo.SingleAnimation);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        if (Data.AddEvasion)
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.Evading);
        }

        RemoveWeapon();
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == Data.EquipEvent)
        {
            EquipWeapon();
        }
        else if (eventName == Data.UnequipEvent)
        {
            RemoveWeapon();
        }
        else if (eventName == AnimatorEventsConfig.SHOOT)
        {
            Shoot(NextAttack());
        }
        else if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && NextAttack() is { } attack && Target is { } target)
        {
            Unit.CombatManager.SendDamage(ConstructDamage(attack), [target]);
        }
    }

    private IEnumerator SlideTo(IUnit target)
    {
        yield return StartTrigger(Data.SlideTriggerInfo);
        if (!target.IsExist)
        {
            yield break;
        }

        var offset = -(UnitBody.Radius + target.Body.Radius) * UnitBody.Forward;
        var position = new TargetPositionProvider(target.Body.Transform).SetOffset(offset);
        yield return StateMachine.Enter<SlideToPositionState, ITargetPositionProvider, float>(position, Data.SlideDuration).Play();
        StateMachine.Exit();
    }

    private DamageObject? NextAttack() => Data.ShootCombo.Attacks.ElementAtOrDefault(_attackIndex++);

    private void EquipWeapon()
    {
        if (Unit.Weapons.CurrentWeapon?.Preset != Data.WeaponForEquip)
        {
            Unit.Weapons.EquipWeapon(Data.WeaponForEquip);
            _drawnWeapon = Unit.Weapons.CurrentWeapon;
        }
    }

    private void RemoveWeapon()
    {
        if (_drawnWeapon is not null && _drawnWeapon == Unit.Weapons.CurrentWeapon)
        {
            Unit.Weapons.DropCurrentWeapon(destroy: true, Vector3.Zero, startTriggers: true);
        }

        _drawnWeapon = null;
    }

    private void Shoot(DamageObject? attack)
    {
        if (Unit.Weapons.CurrentWeapon is not { } weapon)
        {
            return;
        }

        var aim = attack is null ? new TransformProjectileTarget(Target?.Body.Transform) : Target.AimAt(attack.Effects.TargetBone);
        if (aim.HasTarget)
        {
            weapon.Aim(aim.Position);
        }

        if (attack is not null)
        {
            var config = new ProjectileMovementConfig
            {
                Speed = Data.ProjectileSpeed, TurnToTargetSpeed = Data.ProjectileRotateSpeed, Target = Target,
            };
            var movement = new ForwardProjectileMovement(config, aim);
            weapon.Shoot(Data.ProjectileName, ConstructDamage(attack), movement, Data.SpreadRadius, Data.SpreadDistance);
        }

        weapon.StopAim();
    }
}
