using System.Numerics;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Rockets;

/// <summary>Settings of a <see cref="RocketRainSkill"/>.</summary>
public sealed class RocketRainSkillModel : ActiveSkillModel
{
    /// <summary>The rockets' hit effect; when empty, that of their damage.</summary>
    public string ProjectileExplosionEffect { get; init; } = "";

    /// <summary>In seconds.</summary>
    public float ProjectileLifetime { get; init; }

    /// <summary>Pool key of the rocket.</summary>
    public string ProjectileName { get; init; } = "";

    public Vector3 ProjectileScale { get; init; } = Vector3.One;

    /// <inheritdoc cref="ProjectileMovementConfig.Speed"/>
    public float ProjectileSpeed { get; init; }

    /// <inheritdoc cref="ProjectileMovementConfig.TurnToTargetSpeed"/>
    public float ProjectileRotationSpeed { get; init; }

    /// <summary>Euler angles by which a rocket without a target leaves the unit's facing.</summary>
    public Vector3 ProjectileExtraRotationWithNoTarget { get; init; }

    /// <summary>Rockets with a target explode near their aim point.</summary>
    public bool HasSplash { get; init; } = true;

    /// <summary>How near to its aim point a rocket explodes.</summary>
    public float SplashTriggerDistance { get; init; }

    public float SplashRadius { get; init; }

    /// <summary>Half the side of the square around the target in which the aim points lie.</summary>
    public float RocketSpreadRadius { get; init; }

    public string RightRocketShootAnimationEvent { get; init; } = "";

    public string LeftRocketShootAnimationEvent { get; init; } = "";

    public string BothRocketsShootAnimationEvent { get; init; } = "";

    /// <summary>The single animation, the damage of a one-handed launch, and that of each rocket of a two-handed one.</summary>
    public required ComboModel Combo { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new RocketRainSkill(unit, this, container.Resolve<IConfigProviderService>());
}
