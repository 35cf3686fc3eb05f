/*
 * Takes a projectile from the pool, prepares it with the base's helpers and starts its flight, all
 * in OnEnter. Start and direction come from provider nodes at two ports, the flight from the
 * movement node. If splash is enabled, an explosion component is armed before the flight begins.
 */
using Skyline.Combat.Projectiles;
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Launchers;

/// <summary>Fires a projectile from one provider along another; it may explode near its target.</summary>
public sealed class LaunchProjectileTaskNode : ProjectileTaskNode
{
    public required IPositionProvider StartPosition
    {
        // Resolved at each read; a port that leads to no position provider throws an error naming
        // the port.
        get => RequireOutput<IPositionProvider>("startPosition");
        init => Connect("startPosition", value);
    }

    public required IPositionProvider Direction
    {
        get => RequireOutput<IPositionProvider>("direction");
        init => Connect("direction", value);
    }

    public BoolSharedVariable EnableSpalash { get; init; } = new();

    public FloatSharedVariable ExplosionTriggerDistance { get; init; } = new();

    public StringSharedVariable ExplosionEffect { get; init; } = new();

    public BoolSharedVariable DisableDistanceControlledExplosion { get; init; } = new();

    protected override void OnEnter()
    {
        // The movement is read once and kept, because the movement node makes one for each
        // projectile: the explosion must watch the target of the same movement that flies.
        var (projectile, movement) = (Retrieve(StartPosition.Position), MovementNode.Movement);
        if (EnableSpalash.Value)
        {
            ExplodeNearTargetComponent.Arm(projectile, movement.Target!, new ExplodeNearTargetSettings
            {
                ExplodeSound = Require(Damage).Effects.Sound,
                DistanceToExplode = ExplosionTriggerDistance,
                SplashRadiusExplode = SplashRadius,
                DisableDistanceControlledExplosion = DisableDistanceControlledExplosion.Value,
            });
        }

        // StartMovement comes last, when damage, hit conditions, movement and effect are in place.
        Arm(projectile, movement)
            .SetExplosionEffect(ExplosionEffect)
            .StartMovement(StartPosition.Position, Direction.Position, DestroyOnHit.Value);
    }
}
