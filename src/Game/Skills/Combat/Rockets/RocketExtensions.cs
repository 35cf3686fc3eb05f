using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Targets;

namespace Skyline.Skills.Combat.Rockets;

/// <summary>What the rocket skills share.</summary>
internal static class RocketExtensions
{
    /// <summary>Makes the rocket explode near its target, with the sound of its damage.</summary>
    public static void AddSplash(this Projectile rocket, IProjectileTarget target, DamageObject damage, float distance, float radius) =>
        ExplodeNearTargetComponent.Arm(rocket, target, new ExplodeNearTargetSettings
        {
            ExplodeSound = damage.Effects.Sound,
            DistanceToExplode = distance,
            SplashRadiusExplode = radius,
        });
}
