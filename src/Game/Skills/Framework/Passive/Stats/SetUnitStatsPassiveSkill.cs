using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Stats;

/// <summary>Changes a unit's stats.</summary>
public sealed class SetUnitStatsPassiveSkill(SetUnitStatsPassiveSkillModel model, IUnit unit)
    : AbstractPassiveSkill<SetUnitStatsPassiveSkillModel>(model, unit)
{
    private readonly StatModifiers _modifiers = new(model.Stats);

    protected override void EnableOnUnit() => _modifiers.AddTo(Unit.Stats);

    protected override void DisableOnUnit() => _modifiers.RemoveFrom(Unit.Stats);
}
