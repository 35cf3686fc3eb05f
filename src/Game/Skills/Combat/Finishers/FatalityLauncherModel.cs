using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>Settings of a <see cref="FatalityLauncher"/>.</summary>
public sealed class FatalityLauncherModel : ActiveSkillModel
{
    /// <summary>The finishers, weakest first. Each must also be in the unit's skill set.</summary>
    public List<ActiveSkillModel?> Fatality { get; init; } = [];

    public override IEnumerable<ActiveSkillModel> SubSkills => Fatality.OfType<ActiveSkillModel>();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new FatalityLauncher(unit, this, container.Resolve<IConfigProviderService>());
}
