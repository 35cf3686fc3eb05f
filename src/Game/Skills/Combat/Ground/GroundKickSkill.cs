/*
 * Answers one animation event by shaking the camera and launching a projectile for each configured
 * angle. It needs no target, so the fan flies even when nobody was found.
 */
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Configuration;
using Skyline.Presentation.Animation;
using Skyline.Units;

namespace Skyline.Skills.Combat.Ground;

/// <summary>A stamp that sends a fan of piercing projectiles along the ground.</summary>
public sealed class GroundKickSkill(IUnit unit, GroundKickSkillModel data, IConfigProviderService configProviderService)
    : AbstractGroundAttackSkill<GroundKickSkillModel>(unit, data, configProviderService)
{
    protected override AnimatorTriggerInfo Animation => Data.GroundKickAnimation;

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName != Data.EventName)
        {
            return;
        }

        Unit.Animator.CamShake(Data.ShakeCameraFactor);
        // Falls back to the body's position if the unit lacks the bone.
        var start = Unit.Animator.GetBone(Data.SpawnBone)?.Position ?? UnitBody.Position;
        // Built once per stamp and shared by the whole fan, as is the movement config.
        var damage = ConstructDamage(Data.SentDamage);
        var config = new ProjectileMovementConfig { Speed = Data.ProjectileSpeed, TurnToTargetSpeed = Data.ProjectileRotationSpeed };
        foreach (var angles in Data.AttackDeflectionAngles)
        {
            // If the pool returns null, the rest of the chain is skipped and the remaining angles
            // still launch. The movement gets no target, and stopOnHit: false lets projectiles
            // pass through those they hit.
            ProjectilePool.Take(Data.ProjectileName, Data.Lifetime, start, Data.ProjectileScale)
                ?.SetDamage(damage)
                .SpareFriendsOf(Unit)
                .SetMovement(new ForwardProjectileMovement(config, null))
                .StartMovement(start, UnitBody.GetDeflectedForward(angles), stopOnHit: false);
        }
    }
}
