using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Presentation.Animation;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>Settings of a <see cref="FlameStrikeFromTokenSkill"/>.</summary>
public sealed class FlameStrikeSkillModel : ActiveSkillModel
{
    /// <summary>Its "shoot" event launches the rocket.</summary>
    public required AnimatorTriggerInfo ShootAnimation { get; init; }

    /// <summary>Pool key of the rocket.</summary>
    public required string ProjectileName { get; init; }

    /// <summary>Seconds that the rocket flies straight before it turns to its landing point.</summary>
    public float MoveToTargetDelay { get; init; }

    public required DamageObject MissleDamage { get; init; }

    /// <summary>The range of the radius in which the landing point is scattered around the target.</summary>
    public Vector2 AttackRadius { get; init; }

    public ProjectileMovementConfig ProjectileMovementConfig { get; init; }

    /// <inheritdoc cref="WeaponShootSkillModel.SpreadRadius"/>
    public float SpreadRadius { get; init; }

    public float SpreadDistance { get; init; }

    /// <summary>The rocket explodes this close to its landing point.</summary>
    public float DistanceToExplode { get; init; } = 0.25f;

    /// <summary>Seconds before the rocket can explode; it has to be heading for its landing point by then.</summary>
    public float ProjectiveActivateDelay { get; init; } = 0.5f;

    /// <summary>The radius of the explosion.</summary>
    public float SplashRadius { get; init; } = 1.2f;

    public SoundKey? ExplodeSound { get; init; }

    /// <summary>The layers that the rocket lands on.</summary>
    public LayerMask GroundLayerMask { get; init; }

    public override float AttackImpact => MissleDamage.Data.Damage;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new FlameStrikeFromTokenSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IPlayerProvider>());
}
