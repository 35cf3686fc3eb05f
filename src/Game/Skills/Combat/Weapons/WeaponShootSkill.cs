using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Combat.Weapons;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Units.Services;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>
/// Aims a gun with its laser, then fires. The shots home in unless the target dodged or took cover; a target within reach is
/// struck instead.
/// </summary>
public sealed class WeaponShootSkill(
    IUnit unit, WeaponShootSkillModel data, ICombatMessagesReceiver combatMessagesReceiver, IConfigProviderService configProviderService,
    IPlayerProvider playerProvider) : TargetFromTokenSkill<WeaponShootSkillModel>(unit, data, configProviderService, playerProvider)
{
    /// <summary>A dodge earlier in the aim than this fraction doesn't spoil it.</summary>
    private const float EarliestDodge = 0.3f;

    /// <summary>A close target is aimed at as if it stood this far away, so that the gun stays level.</summary>
    private const float CloseAimDistance = 5f;

    private static readonly UnitAttribute[] AttributesToRemoveOnFinal =
        [UnitAttributesUtility.ForceMoving, UnitAttributesUtility.ReloadWeapon, UnitAttributesUtility.Waiting];

    private static readonly UnitAttribute[] EvadeAttributes =
        [UnitAttributesUtility.Evading, UnitAttributesUtility.Invulnerable, UnitAttributesUtility.Laying, UnitAttributesUtility.InAir];

    private WeaponShootStage _stage;
    private GunWeapon? _weapon;
    private (SceneObject? Parent, Vector3 Position, Quaternion Rotation) _grip;
    private bool _isMustHit;
    private DamageObject? _selectedCounterAttack;

    private bool IsTargetNear => Target is { } target && UnitUtils.DistanceBetweenColliders(Unit, target) <= Data.DistanceForCounterAttack;

    private bool IsTargetCloseDistance => IsTargetNear && _selectedCounterAttack is { AttackTrigger.ParameterName.Length: > 0 };

    private bool IsTargetEvade => Target is { } target && (target.State.FloatInAir
        ? UnitUtils.HasAttribute(target, UnitAttributesUtility.Evading)
        : UnitUtils.HasAnyAttribute(target, EvadeAttributes));

    private SceneObject? TargetBone => Target?.Animator.GetBone(Data.AimBone);

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        base.IsAvailable(family, buttonState) && Unit.Weapons.CurrentWeapon is GunWeapon;

    protected override void OnUse(ButtonState buttonState)
    {
        base.OnUse(buttonState);
        _weapon = Unit.Weapons.CurrentWeapon as GunWeapon;
        if (_weapon?.Object is { } gun)
        {
            _grip = (gun.Parent, gun.LocalPosition, gun.LocalRotation);
        }

        _stage = IsTargetCloseDistance ? WeaponShootStage.CounterAttack : WeaponShootStage.Aim;
        Unit.State.Attributes.TryApply(UnitAttributesUtility.ForceMoving);
        _selectedCounterAttack = Data.CounterAttacks.SelectRandom(RandomServiceProvider.GetDefault());
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        while (IsUsed)
        {
            yield return _stage switch
            {
                WeaponShootStage.Aim => Aim(),
                WeaponShootStage.Shoot => Fire(),
                _ => CounterAttack(),
            };
        }
    }

    protected override void FinalizeSkill()
    {
        base.FinalizeSkill();
        Unit.State.Attributes.TryRemove(AttributesToRemoveOnFinal);
        _isMustHit = false;
        UnregisterAnimatorEvents();
        ResetAimState();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.SHOOT)
        {
            Shoot();
        }
        else if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && _selectedCounterAttack is not null)
        {
            Unit.CombatManager.TrySendDamage(ConstructDamage(_selectedCounterAttack).AsComboEnd());
        }
    }

    private IEnumerator Aim()
    {
        _isMustHit = true;
        _stage = WeaponShootStage.Shoot;
        GlobalAudioPlayer.PlaySFX(Data.AimSound);
        Unit.Animator.SetTrigger(Data.AimAnimationTriggerKey, Data.AimAnimationTriggerId);
        if (Data.IkEnabled)
        {
            _weapon?.Object.SetParent(null);
        }

        for (var elapsed = 0f; elapsed < Data.AimDuration && _isMustHit;)
        {
            PointAtTarget();
            yield return null;
            elapsed += Runtime.Current.Clock.FrameTime;

            var progress = elapsed / Data.AimDuration;
            UnitUtils.SetAttackThreatProgress(Unit, progress);
            if (IsTargetCloseDistance)
            {
                _stage = WeaponShootStage.CounterAttack;
                ResetAimState();
                yield break;
            }

            if (HasObstaclesBetween())
            {
                LoseAim();
            }
            else if (progress >= EarliestDodge && IsTargetEvade)
            {
                LoseAim();
                yield return Wait.Seconds(Data.ShootDelay);
            }
        }

        _weapon?.StopAim();
    }

    private void LoseAim()
    {
        Unit.State.ResetThreat();
        _isMustHit = false;
    }

    private void PointAtTarget()
    {
        if (_weapon is not { } gun || Target is not { } target || TargetBone is not { } bone)
        {
            return;
        }

        var point = IsTargetNear
            ? (UnitBody.Position + UnitUtils.DirectionTo(Unit, target, CloseAimDistance)).WithY(gun.ProjectilePosition.Position.Y)
            : bone.Position;

        // The unit turns first, because the gun turns with its hand.
        Unit.Movement.LookAtTarget(point, ignoreState: true);
        gun.Aim(point);
        Unit.Animator.SetAnimatorFloat(UnitAnimatorUtility.LookYKeyParameterHash, (point - gun.Object.Position).Normalized().Y);
    }

    private bool HasObstaclesBetween()
    {
        if (Target is not { } target)
        {
            return true;
        }

        var line = target.Body.ColliderCenter - UnitBody.ColliderCenter;
        var direction = line.Normalized();
        var length = line.Length() - UnitBody.Radius - target.Body.Radius;
        var origin = UnitBody.ColliderCenter + direction * UnitBody.Radius;
        return length > 0f
            && Runtime.Current.Physics.Raycast(origin, direction, length, Data.ObstaclesLayer, out var hit, withTriggers: false)
            && hit.Object.Get<IUnit>() is var other && other != target && other != Unit;
    }

    private IEnumerator Fire()
    {
        Unit.Movement.StopMove();
        for (var shot = 0; shot < Data.ShootLoops; shot++)
        {
            _isMustHit &= !IsTargetEvade;
            yield return StartTrigger(Data.BulletDamage.AttackTrigger);
            yield return Wait.Seconds(Data.ShootLoopDelay);
        }

        ResetAimState();
        if (IsTargetCloseDistance)
        {
            _stage = WeaponShootStage.CounterAttack;
        }
        else
        {
            SkillComplete();
        }
    }

    private void Shoot()
    {
        var damage = ConstructDamage(Data.BulletDamage);
        damage.TemporaryData.Priority = Data.ShootPriority;
        _weapon?.Shoot(Data.ProjectileName, damage, ConstructBulletMovement(), Data.SpreadRadius, Data.SpreadDistance)
            ?.SetHitConditions(_isMustHit, hitEnemy: Unit.Team != UnitType.Enemy);
        if (!_isMustHit)
        {
            combatMessagesReceiver.BuildMessage(Unit, CombatMessageType.Miss, 0, Unit);
        }
    }

    private ForwardProjectileMovement ConstructBulletMovement() => new(
        new ProjectileMovementConfig { Speed = Data.ProjectileSpeed, TurnToTargetSpeed = Data.ProjectileRotateSpeed },
        (_isMustHit ? Target : null).AimAt(Data.AimBone));

    private IEnumerator CounterAttack()
    {
        MovementUtility.LookAtTarget(Unit.Movement, TargetBone, ignoreState: true);
        yield return UnitUtils.StartThreatAnimation(Unit, _selectedCounterAttack!.AttackTrigger);
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Waiting);
        yield return Wait.Seconds(Data.CounterAttackExitDelay);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Waiting);

        if (Unit.Team == UnitType.Player
            && Target is { } target && !UnitUtils.HasAnyAttribute(target, UnitAttributesUtility.DeadAttributes))
        {
            _stage = WeaponShootStage.Aim;
        }
        else
        {
            SkillComplete();
        }
    }

    private void ResetAimState()
    {
        Unit.State.ResetThreat();
        _weapon?.StopAim();

        // A gun that was knocked away meanwhile stays where it fell.
        if (_weapon is { IsAlive: true, IsEquipped: true, Object: var gun } && _grip.Parent.Exists())
        {
            gun.SetParent(_grip.Parent);
            gun.LocalPosition = _grip.Position;
            gun.LocalRotation = _grip.Rotation;
        }
    }
}
