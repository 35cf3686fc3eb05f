using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>Settings of an <see cref="UltimateSkill"/>.</summary>
public sealed class UltimateSkillModel : ActiveSkillModel
{
    /// <summary>The attacks, played in order; each hits whoever stands in its hitbox.</summary>
    public ComboModel? Combo { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new UltimateSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IAttackPowerConfiguration>());
}
