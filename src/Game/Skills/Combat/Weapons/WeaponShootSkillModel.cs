using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Units.Services;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>Settings of a <see cref="WeaponShootSkill"/>.</summary>
public sealed class WeaponShootSkillModel : ActiveSkillModel
{
    /// <summary>Detaches the gun from the hand while it is aimed.</summary>
    public bool IkEnabled { get; init; } = true;

    /// <summary>The trigger of the aim animation.</summary>
    public required string AimAnimationTriggerKey { get; init; }

    /// <summary>The variant of the aim animation.</summary>
    public int AimAnimationTriggerId { get; init; }

    /// <summary>Played when the aim begins.</summary>
    public SoundKey? AimSound { get; init; }

    /// <summary>In seconds.</summary>
    public float AimDuration { get; init; }

    /// <summary>The target's bone that the shots home in on.</summary>
    public HumanBone AimBone { get; init; } = HumanBone.Chest;

    /// <summary>The interrupt priority of the bullets.</summary>
    public int ShootPriority { get; init; } = 4;

    /// <summary>Seconds from the target's dodge to the shot.</summary>
    public float ShootDelay { get; init; } = 0.5f;

    /// <summary>Metres by which a shot may deviate at <see cref="SpreadDistance"/>.</summary>
    public float SpreadRadius { get; init; }

    public float SpreadDistance { get; init; }

    /// <summary>Pool key of the bullet.</summary>
    public required string ProjectileName { get; init; }

    /// <inheritdoc cref="ProjectileMovementConfig.Speed"/>
    public float ProjectileSpeed { get; init; }

    /// <inheritdoc cref="ProjectileMovementConfig.TurnToTargetSpeed"/>
    public float ProjectileRotateSpeed { get; init; }

    /// <summary>Shots per use.</summary>
    public int ShootLoops { get; init; } = 1;

    /// <summary>Seconds of pause after each shot's animation.</summary>
    public float ShootLoopDelay { get; init; }

    /// <summary>The damage of a bullet, and the shot's animation.</summary>
    public DamageObject BulletDamage { get; init; } = new();

    /// <summary>Melee attacks on a close target; each use picks one at random.</summary>
    public List<DamageObject> CounterAttacks { get; init; } = [];

    /// <summary>The gap between the colliders up to which the target is close.</summary>
    public float DistanceForCounterAttack { get; init; } = 1.3f;

    /// <summary>Seconds of pause after a melee attack.</summary>
    public float CounterAttackExitDelay { get; init; }

    /// <summary>The layers that block the line of fire.</summary>
    public LayerMask ObstaclesLayer { get; init; }

    public override float AttackImpact => BulletDamage.Data.Damage * ShootLoops;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new WeaponShootSkill(
        unit, this, container.Resolve<ICombatMessagesReceiver>(), container.Resolve<IConfigProviderService>(),
        container.Resolve<IPlayerProvider>());
}
