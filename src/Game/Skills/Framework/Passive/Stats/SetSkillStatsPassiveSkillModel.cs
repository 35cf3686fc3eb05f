using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Skills.Framework.Passive.Stats;

/// <summary>Settings of a <see cref="SetSkillStatsPassiveSkill"/>.</summary>
public sealed class SetSkillStatsPassiveSkillModel : PassiveSkillModel
{
    /// <summary>The skill to change, unless <see cref="ApplyToAllSkills"/> is set.</summary>
    public ActiveSkillModel? ModifiedSkill { get; init; }

    public bool ApplyToAllSkills { get; init; }

    public List<StatOperationModel> Operations { get; init; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new SetSkillStatsPassiveSkill(this, unit);
}
