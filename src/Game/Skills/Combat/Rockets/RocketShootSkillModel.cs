using System.Numerics;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Movement.Anchors;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.World.Cars;

namespace Skyline.Skills.Combat.Rockets;

/// <summary>Settings of a <see cref="RocketShootSkill"/>.</summary>
public sealed class RocketShootSkillModel : ActiveSkillModel
{
    /// <summary>Each attack's animation, and the damage of the rockets fired during it.</summary>
    public required ComboModel Combo { get; init; }

    /// <summary>The share of the last attack's animation that is waited for.</summary>
    public float AnimationDurationScale { get; init; } = 1f;

    public List<ProjectileSpawnConfig> SpawnConfigs { get; init; } = [];

    /// <summary>Pool key of the rocket.</summary>
    public string ProjectileName { get; init; } = "";

    /// <summary>The hit effect of rockets fired at a unit or ahead.</summary>
    public string ExplosionEffect { get; init; } = "";

    /// <summary>The hit effect of rockets fired at the fleeing car.</summary>
    public string ExplosionOnCarEffect { get; init; } = "";

    /// <summary>Of a rocket, in seconds.</summary>
    public float Lifetime { get; init; }

    public Vector3 ProjectileScale { get; init; } = Vector3.One;

    /// <inheritdoc cref="ProjectileMovementConfig.Speed"/>
    public float ProjectileSpeed { get; init; }

    /// <inheritdoc cref="ProjectileMovementConfig.TurnToTargetSpeed"/>
    public float ProjectileRotationSpeed { get; init; }

    /// <summary>From the car's body to the aim point.</summary>
    public Vector3 CarBodyOffset { get; init; }

    /// <summary>Rockets with a target explode near it.</summary>
    public bool HasSplash { get; init; }

    public float SplashRadius { get; init; }

    /// <summary>How near to its target a rocket explodes.</summary>
    public float SplashTriggerDistance { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new RocketShootSkill(
        unit,
        this,
        container.Resolve<IConfigProviderService>(),
        container.Resolve<IWebPositionProvider>(),
        container.Resolve<IMissionCarsRepository>());

    /// <summary>An animation event, and the bones that each fire a rocket on it.</summary>
    public sealed record ProjectileSpawnConfig(string EventName, List<HumanBone> SpawnBones);
}
