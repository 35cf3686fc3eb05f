using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>Settings of a <see cref="FatalitySkill"/>.</summary>
public sealed class FatalitySkillModel : ActiveSkillModel
{
    /// <summary>The finishers to choose from. Each must also be in the unit's skill set.</summary>
    public List<ActiveSkillModel> FatalityList { get; init; } = [];

    public override IEnumerable<ActiveSkillModel> SubSkills => FatalityList;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new FatalitySkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IAttackPowerConfiguration>());
}
