using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Skills.Combat.Aerial;

/// <summary>Settings of an <see cref="AirLauncherSkill"/>.</summary>
public sealed class AirLauncherSkillModel : ActiveSkillModel
{
    /// <summary>The dash to a far target; its animations raise the hit event.</summary>
    public DashConfig DashConfig { get; init; } = new();

    /// <summary>The hero dashes from this distance between the centres on.</summary>
    public float MinDashDistance { get; init; }

    /// <summary>Its first attack is the launch.</summary>
    public ComboModel AirLaunchCombo { get; init; } = new();

    /// <summary>The widest gap at which an enemy takes the bonus attack.</summary>
    public float BonusAttackRadius { get; init; }

    /// <summary>Dealt all around once the stat <see cref="StatsUtility.AIR_LAUNCH_BONUS_ATTACK"/> has reached 100.</summary>
    public DamageObject BonusAttack { get; init; } = new();

    /// <summary>The effect that goes with the bonus attack.</summary>
    public string BonusEffectUnderFeet { get; init; } = "";

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new AirLauncherSkill(unit, this, container.Resolve<IConfigProviderService>());
}
