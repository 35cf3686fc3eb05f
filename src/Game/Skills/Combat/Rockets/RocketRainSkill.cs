using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Rockets;

/// <summary>Launches rockets from the hands on the events of one animation, each at its own point near the target.</summary>
public sealed class RocketRainSkill(IUnit unit, RocketRainSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<RocketRainSkillModel>(unit, data, configProviderService)
{
    private IUnit? SelectedTarget => FoundTargets.FirstIfExists();

    private bool HasSplashDamage => SelectedTarget is not null && Data.HasSplash;

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        base.IsAvailable(family, buttonState) && (SelectedTarget is not null || !Unit.State.InBattle.Value);

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(SelectedTarget);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        StateMachine.Enter<TurnToTarget, SceneObject?>(SelectedTarget?.Body.Transform);
        yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.Combo.SingleAnimation).Play();
        SkillComplete();
    }

    protected override void FinalizeSkill() => UnregisterAnimatorEvents();

    protected override void AnimatorEventsListener(string eventName)
    {
        var attacks = Data.Combo.Attacks;
        if (eventName == Data.RightRocketShootAnimationEvent)
        {
            Launch(HumanBone.RightHand, attacks[0]);
        }
        else if (eventName == Data.LeftRocketShootAnimationEvent)
        {
            Launch(HumanBone.LeftHand, attacks[0]);
        }
        else if (eventName == Data.BothRocketsShootAnimationEvent)
        {
            Launch(HumanBone.RightHand, attacks[1]);
            Launch(HumanBone.LeftHand, attacks[1]);
        }
    }

    private void Launch(HumanBone bone, DamageObject damage)
    {
        if (Unit.Animator.GetBone(bone) is not { } hand
            || ProjectilePool.Take(Data.ProjectileName, Data.ProjectileLifetime, hand.Position, Data.ProjectileScale) is not { } rocket)
        {
            return;
        }

        var movement = GetProjectileMovement();
        if (HasSplashDamage)
        {
            rocket.AddSplash(movement.Target!, damage, Data.SplashTriggerDistance, Data.SplashRadius);
        }

        rocket.SetDamage(ConstructDamage(damage)).SpareFriendsOf(Unit).SetMovement(movement)
            .SetExplosionEffect(Data.ProjectileExplosionEffect)
            .StartMovement(hand.Position, GetRocketDirection(hand), stopOnHit: true);
    }

    private Vector3 GetRocketDirection(SceneObject hand) =>
        SelectedTarget is null ? UnitBody.GetDeflectedForward(Data.ProjectileExtraRotationWithNoTarget) : hand.Forward;

    private ForwardProjectileMovement GetProjectileMovement()
    {
        var config = new ProjectileMovementConfig
        {
            Speed = Data.ProjectileSpeed,
            TurnToTargetSpeed = Data.ProjectileRotationSpeed,
            Target = SelectedTarget,
        };
        return SelectedTarget is { } target
            ? new AimProjectileMovement(config, new PositionProjectileTarget(GetRocketTargetPosition(target)))
            : new ForwardProjectileMovement(config, new TransformProjectileTarget());
    }

    private Vector3 GetRocketTargetPosition(IUnit target) =>
        target.Body.Position + RandomServiceProvider.GetDefault().InsideUnitCircle().ToVector3() * Data.RocketSpreadRadius;
}
