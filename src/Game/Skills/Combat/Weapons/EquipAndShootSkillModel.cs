using Skyline.Combat.Projectiles.Movements;
using Skyline.Combat.Weapons;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>Settings of an <see cref="EquipAndShootSkill"/>.</summary>
public sealed class EquipAndShootSkillModel : ActiveSkillModel
{
    public required WeaponPreset WeaponForEquip { get; init; }

    /// <summary>The single animation, and the damage of each of its shots and strikes.</summary>
    public required ComboModel ShootCombo { get; init; }

    /// <summary>The animation event that draws the weapon.</summary>
    public string EquipEvent { get; init; } = "equipWeapon";

    /// <summary>The animation event that puts the weapon away.</summary>
    public string UnequipEvent { get; init; } = "unequipWeapon";

    /// <summary>Slides up to a target that is farther than <see cref="DistanceToSlide"/>.</summary>
    public bool ShouldSlideToTarget { get; init; }

    /// <summary>Played before the slide.</summary>
    public AnimatorTriggerInfo SlideTriggerInfo { get; init; } = new();

    /// <summary>A gap between the colliders, in metres.</summary>
    public float DistanceToSlide { get; init; }

    /// <summary>In seconds.</summary>
    public float SlideDuration { get; init; }

    /// <summary>Makes the unit evade all hits during the skill.</summary>
    public bool AddEvasion { get; init; }

    /// <inheritdoc cref="WeaponShootSkillModel.SpreadRadius"/>
    public float SpreadRadius { get; init; }

    public float SpreadDistance { get; init; }

    /// <summary>Pool key of the projectile.</summary>
    public string ProjectileName { get; init; } = "";

    /// <inheritdoc cref="ProjectileMovementConfig.Speed"/>
    public float ProjectileSpeed { get; init; }

    /// <inheritdoc cref="ProjectileMovementConfig.TurnToTargetSpeed"/>
    public float ProjectileRotateSpeed { get; init; }

    public override float AttackImpact => ShootCombo.Attacks.Sum(static attack => attack.Data.Damage);

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new EquipAndShootSkill(unit, this, container.Resolve<IConfigProviderService>());
}
