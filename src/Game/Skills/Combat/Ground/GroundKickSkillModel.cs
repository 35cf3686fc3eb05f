using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Ground;

/// <summary>Settings of a <see cref="GroundKickSkill"/>.</summary>
public sealed class GroundKickSkillModel : ActiveSkillModel
{
    public AnimatorTriggerInfo GroundKickAnimation { get; init; } = new();

    /// <summary>The animation event that launches the projectiles.</summary>
    public string EventName { get; init; } = AnimatorEventsConfig.CHECK_FOR_HIT;

    /// <summary>Of each projectile.</summary>
    public DamageObject SentDamage { get; init; } = new();

    public float ShakeCameraFactor { get; init; }

    /// <summary>Where the projectiles start.</summary>
    public HumanBone SpawnBone { get; init; }

    /// <summary>Pool key of the projectile.</summary>
    public string ProjectileName { get; init; } = "";

    /// <summary>Of a projectile, in seconds.</summary>
    public float Lifetime { get; init; }

    public Vector3 ProjectileScale { get; init; } = Vector3.One;

    /// <inheritdoc cref="ProjectileMovementConfig.Speed"/>
    public float ProjectileSpeed { get; init; }

    /// <inheritdoc cref="ProjectileMovementConfig.TurnToTargetSpeed"/>
    public float ProjectileRotationSpeed { get; init; }

    /// <summary>Euler angles from the unit's facing, one for each projectile.</summary>
    public List<Vector3> AttackDeflectionAngles { get; init; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new GroundKickSkill(unit, this, container.Resolve<IConfigProviderService>());
}
