using Skyline.Combat.Projectiles.Movements;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Launchers;

/// <summary>A data node that makes the flight of each projectile that a launcher fires.</summary>
public abstract class AbstractProjectileMovementGeneratorTaskNode : BaseSkillTaskNode
{
    public required FloatSharedVariable MovementSpeed { get; init; }

    public FloatSharedVariable RotateSpeed { get; init; } = new();

    public abstract IProjectileMovement Movement { get; }

    protected ProjectileMovementConfig Speeds => new() { Speed = MovementSpeed, TurnToTargetSpeed = RotateSpeed };
}
