using System.Collections;
using System.Numerics;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Combat.Weapons;
using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Picks up a stone and throws it at the target, or ahead without one.</summary>
public sealed class StoneThrowSkill(IUnit unit, StoneThrowSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<StoneThrowSkillModel>(unit, data, configProviderService)
{
    private WeaponController? _stone;

    private IUnit? SelectedTarget => FoundTargets.FirstIfExists();

    private SceneObject? EquippedWeaponTransform => _stone is not null && _stone == Unit.Weapons.CurrentWeapon ? _stone.Object : null;

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(SelectedTarget);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        StateMachine.Enter<TurnToTarget, SceneObject?>(SelectedTarget?.Body.Transform);
        yield return StartTrigger(Data.EquipAnimation);
        yield return StartTrigger(Data.ThrowStoneAnimation);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        if (EquippedWeaponTransform is not null)
        {
            Unit.Weapons.DropCurrentWeapon(destroy: true, Vector3.Zero, startTriggers: true);
        }

        _stone = null;
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == Data.EquipEventName)
        {
            Unit.Weapons.EquipWeapon(Data.EquipPreset);
            _stone = Unit.Weapons.CurrentWeapon;
        }

        if (eventName == Data.ThrowStoneEventName && EquippedWeaponTransform is { } stone)
        {
            SpawnProjectile(stone);
            stone.LocalScale = Vector3.Zero;
        }
    }

    private void SpawnProjectile(SceneObject stone)
    {
        var target = SelectedTarget;
        var config = new ProjectileMovementConfig
        {
            Speed = Data.ProjectileSpeed,
            TurnToTargetSpeed = Data.ProjectileRotationSpeed,
            Target = target,
        };
        var movement = target is null
            ? new ForwardProjectileMovement(config, null)
            : new AimProjectileMovement(
                config, new TransformProjectileTarget(target.Animator.GetBone(Data.TargetBone) ?? target.Body.Transform));
        ProjectilePool.Take(Data.ProjectileName, Data.Lifetime, stone.Position, stone.Scale)
            ?.SetDamage(ConstructDamage(Data.SentDamage))
            .SpareFriendsOf(Unit)
            .SetSplash(Data.SplashDamage is { } splash ? ConstructDamage(splash) : null, Data.SplashRadius)
            .SetMovement(movement)
            .StartMovement(stone.Position, target is null ? UnitBody.Forward : stone.Forward, Data.DestroyOnHit);
    }
}
