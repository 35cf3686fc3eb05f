/*
 * Holds the settings that projectile launchers share and two steps for subclasses: Retrieve takes
 * a projectile from its pool and places it, then Arm gives it damage, hit rules and a movement.
 * Arm only prepares; starting the flight is left to the subclass.
 */
using System.Numerics;
using Skyline.Combat.Projectiles;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Utilities.Pools;

namespace Skyline.Skills.Graph.Nodes.Launchers;

/// <summary>Fires a pooled projectile, which then flies and hits by itself.</summary>
public abstract class ProjectileTaskNode : TwoSideSkillNode
{
    public required AbstractProjectileMovementGeneratorTaskNode MovementNode
    {
        get => RequireOutput<AbstractProjectileMovementGeneratorTaskNode>("movementNode");
        init => Connect("movementNode", value);
    }

    public required StringSharedVariable ProjectileName { get; init; }

    public required FloatSharedVariable ProjectileLifetime { get; init; }

    public BoolSharedVariable DestroyOnHit { get; init; } = new();

    public BoolSharedVariable ReceiveDamage { get; init; } = new();

    public BoolSharedVariable HitBots { get; init; } = new();

    public required DamageSharedVariable Damage { get; init; }

    public FloatSharedVariable SplashRadius { get; init; } = new();

    /// <summary>
    /// Defaults to one on each axis, since a new vector variable's zero would shrink the projectile
    /// to nothing.
    /// </summary>
    public Vector3SharedVariable Scale { get; init; } = Vector3.One;

    /// <summary>
    /// Throws when there is no pools manager or when it returns null for the name, so callers never
    /// receive null.
    /// </summary>
    protected Projectile Retrieve(Vector3 position) =>
        PoolsManager.Instance?.RetrieveElement<Projectile>(Require(ProjectileName), projectile =>
        {
            // A pooled projectile can carry the values of an earlier flight, so lifetime, place
            // and scale are written anew.
            projectile.HideTime = ProjectileLifetime;
            projectile.Object.Position = position;
            projectile.Object.LocalScale = Scale.Value;
        })
        ?? throw new InvalidOperationException($"The graph '{Context.Name}' fires '{ProjectileName}', which has no pool.");

    /// <summary>
    /// Constructs a damage for each shot through the launcher and excludes friends of the skill's
    /// owner; the projectile is returned so that callers can chain further calls.
    /// </summary>
    protected Projectile Arm(Projectile projectile, IProjectileMovement movement) => projectile
        .SetDamage(Context.Launcher.ConstructDamage(Require(Damage)))
        .SetHitConditions(ReceiveDamage.Value, HitBots.Value)
        .SpareFriendsOf(Context.Launcher.Owner)
        .SetMovement(movement);
}
