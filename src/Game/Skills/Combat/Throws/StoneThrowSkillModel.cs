using Skyline.Combat.Damage;
using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Weapons;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Settings of a <see cref="StoneThrowSkill"/>.</summary>
public sealed class StoneThrowSkillModel : ActiveSkillModel
{
    public AnimatorTriggerInfo EquipAnimation { get; init; } = new();

    /// <summary>The animation event that puts the stone into the hand.</summary>
    public string EquipEventName { get; init; } = "";

    /// <summary>The stone in the hand.</summary>
    public required WeaponPreset EquipPreset { get; init; }

    public AnimatorTriggerInfo ThrowStoneAnimation { get; init; } = new();

    /// <summary>The animation event that launches the stone.</summary>
    public string ThrowStoneEventName { get; init; } = "";

    /// <summary>The target's bone that the stone flies to.</summary>
    public HumanBone TargetBone { get; init; }

    /// <summary>Of a direct hit.</summary>
    public DamageObject SentDamage { get; init; } = new();

    /// <summary>For those around the target.</summary>
    public DamageObject? SplashDamage { get; init; }

    public float SplashRadius { get; init; }

    /// <summary>Pool key of the stone in flight.</summary>
    public string ProjectileName { get; init; } = "";

    /// <summary>Of the flight, in seconds.</summary>
    public float Lifetime { get; init; }

    /// <inheritdoc cref="ProjectileMovementConfig.Speed"/>
    public float ProjectileSpeed { get; init; }

    /// <inheritdoc cref="ProjectileMovementConfig.TurnToTargetSpeed"/>
    public float ProjectileRotationSpeed { get; init; }

    /// <summary>Otherwise the stone bowls over whoever stands before its target.</summary>
    public bool DestroyOnHit { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new StoneThrowSkill(unit, this, container.Resolve<IConfigProviderService>());
}
