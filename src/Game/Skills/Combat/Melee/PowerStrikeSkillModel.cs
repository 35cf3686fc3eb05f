using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph;
using Skyline.Units;

namespace Skyline.Skills.Combat.Melee;

/// <summary>Settings of a <see cref="PowerStrikeSkill"/>.</summary>
public sealed class PowerStrikeSkillModel : AttackSkillModel
{
    /// <summary>The widest gap between the colliders at which an enemy takes the bonus attack.</summary>
    public float BonusAttackRadius { get; init; }

    /// <summary>Null never dashes.</summary>
    public DashConfig? DashConfig { get; init; }

    /// <summary>The distance between the centres from which the unit dashes.</summary>
    public float MinDashDistance { get; init; }

    /// <summary>Sent on the "check4Special" event, once the upgrade is owned.</summary>
    public DamageObject BonusAttack { get; init; } = new();

    /// <summary>Pool key of the effect shown with the bonus attack.</summary>
    public string BonusEffectUnderFeet { get; init; } = "";

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new PowerStrikeSkill(unit, this, Combo, container.Resolve<IConfigProviderService>());
}
