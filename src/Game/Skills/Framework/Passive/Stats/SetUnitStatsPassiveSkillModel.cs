using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Skills.Framework.Passive.Stats;

/// <summary>Settings of a <see cref="SetUnitStatsPassiveSkill"/>.</summary>
public sealed class SetUnitStatsPassiveSkillModel : PassiveSkillModel
{
    public StatOperationModel[] Stats { get; init; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new SetUnitStatsPassiveSkill(this, unit);
}
