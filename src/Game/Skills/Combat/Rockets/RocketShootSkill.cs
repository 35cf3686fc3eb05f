using System.Collections;
using System.Numerics;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.World.Cars;

namespace Skyline.Skills.Combat.Rockets;

/// <summary>Fires one volley for each tap: at the fleeing car if the player aims at it, else at an enemy, else ahead.</summary>
public sealed class RocketShootSkill(
    IUnit unit,
    RocketShootSkillModel data,
    IConfigProviderService configProviderService,
    IWebPositionProvider webPositionProvider,
    IMissionCarsRepository missionCarsRepository)
    : AbstractActiveSkill<RocketShootSkillModel>(unit, data, configProviderService)
{
    private int _currentAttackIndex;
    private int _requestedShots;
    private bool _isButtonPress;
    private bool _shootToCar;

    private ProjectileMovementConfig Flight => new() { Speed = Data.ProjectileSpeed, TurnToTargetSpeed = Data.ProjectileRotationSpeed };

    private bool CanShoot => _requestedShots >= _currentAttackIndex && _currentAttackIndex < Data.Combo.Attacks.Count;

    private SceneObject? CarBody =>
        _shootToCar && missionCarsRepository.HidingFromChaseCar is { IsExist: true } car ? car.State.Body : null;

    public override bool IsAvailable(string family, ButtonState buttonState)
    {
        // Other buttons ask a running skill too, which must not change its aim.
        if (IsRunning)
        {
            return false;
        }

        _shootToCar = IsReady(family, buttonState) && webPositionProvider.IsAimingAt(missionCarsRepository.HidingFromChaseCar);
        return base.IsAvailable(family, buttonState) || _shootToCar;
    }

    public override bool TryContinue(ButtonState buttonState)
    {
        if (buttonState == ButtonState.Release && _isButtonPress)
        {
            _requestedShots++;
            _isButtonPress = false;
            return true;
        }

        _isButtonPress |= buttonState == ButtonState.Press;
        return false;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        _isButtonPress = false;
        _currentAttackIndex = 0;
        _requestedShots = 0;
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (CarBody is { } car)
        {
            Unit.Events.Fire(new ProjectileToCarStartedSignal(car));
        }

        StateMachine.Enter<TurnToTarget, SceneObject?>(CarBody ?? FoundTargets.FirstIfExists()?.Body.Transform);
        for (var attacks = Data.Combo.Attacks; CanShoot; _currentAttackIndex++)
        {
            var scale = _currentAttackIndex == attacks.Count - 1 ? Data.AnimationDurationScale : 1f;
            yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(attacks[_currentAttackIndex].AttackTrigger).Play(scale);
        }

        SkillComplete();
    }

    protected override void FinalizeSkill() => UnregisterAnimatorEvents();

    protected override void AnimatorEventsListener(string eventName)
    {
        foreach (var config in Data.SpawnConfigs)
        {
            if (config.EventName == eventName)
            {
                config.SpawnBones.ForEach(Shoot);
            }
        }
    }

    private void Shoot(HumanBone bone)
    {
        if (Unit.Animator.GetBone(bone)?.Position is not { } start)
        {
            return;
        }

        if (CarBody is { } car)
        {
            ShootToCar(car, start);
        }
        else if (FoundTargets.FirstIfExists() is { } target)
        {
            ShootToUnit(target, start);
        }
        else
        {
            ShootToNobody(start);
        }
    }

    private void ShootToCar(SceneObject car, Vector3 start)
    {
        var movement = new AimProjectileMovement(Flight with { Transform = car }, new TransformProjectileTarget(car, Data.CarBodyOffset));
        SpawnProjectile(start, car.Position - start, movement, Data.ExplosionOnCarEffect);
    }

    private void ShootToUnit(IUnit target, Vector3 start)
    {
        var chest = new TransformProjectileTarget(target.GetChest());
        SpawnProjectile(
            start, chest.Position - start, new AimProjectileMovement(Flight with { Target = target }, chest), Data.ExplosionEffect);
    }

    private void ShootToNobody(Vector3 start) =>
        SpawnProjectile(start, UnitBody.Forward, new ForwardProjectileMovement(Flight, null), Data.ExplosionEffect);

    private void SpawnProjectile(Vector3 start, Vector3 direction, ForwardProjectileMovement movement, string hitEffect)
    {
        if (ProjectilePool.Take(Data.ProjectileName, Data.Lifetime, start, Data.ProjectileScale) is not { } rocket)
        {
            return;
        }

        // An armed rocket ignores contacts: without a target it would fly through everything.
        var damage = ConstructDamage(Data.Combo.Attacks[_currentAttackIndex]);
        if (Data.HasSplash && movement.Target is { } target)
        {
            rocket.AddSplash(target, damage, Data.SplashTriggerDistance, Data.SplashRadius);
        }

        rocket.SetDamage(damage).SpareFriendsOf(Unit).SetMovement(movement).SetExplosionEffect(hitEffect)
            .StartMovement(start, direction, stopOnHit: true);
    }
}
