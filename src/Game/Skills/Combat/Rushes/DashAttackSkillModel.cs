using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Skills.Graph;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Settings of a <see cref="DashAttackFromTokenSkill"/>.</summary>
public sealed class DashAttackSkillModel : ActiveSkillModel
{
    public required DashConfig DashConfig { get; init; }

    /// <summary>The distance between the centres from which the enemy dashes.</summary>
    public float MinimalDashDistance { get; init; }

    /// <summary>Played after the dash.</summary>
    public ComboModel AttackCombo { get; init; } = new();

    public override float AttackImpact => DashConfig.Damage.Data.Damage + AttackCombo.Attacks.Sum(static attack => attack.Data.Damage);

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new DashAttackFromTokenSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IPlayerProvider>());
}
