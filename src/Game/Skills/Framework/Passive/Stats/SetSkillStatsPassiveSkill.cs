using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Stats;

/// <summary>Changes the stats of one of a unit's active skills, or of all, including those that it gains later.</summary>
public sealed class SetSkillStatsPassiveSkill(SetSkillStatsPassiveSkillModel model, IUnit unit)
    : AbstractPassiveSkill<SetSkillStatsPassiveSkillModel>(model, unit)
{
    private readonly StatModifiers _modifiers = new(model.Operations);
    private readonly HashSet<IActiveSkill> _decorated = [];

    private IActiveSkillsManager Skills => Unit.CombatManager.ActiveSkills;

    protected override void EnableOnUnit()
    {
        Skills.OnAddSkill += Decorate;
        Skills.OnRemoveSkill += Undecorate;
        foreach (var skill in Skills.AllSkills)
        {
            Decorate(skill);
        }
    }

    protected override void DisableOnUnit()
    {
        Skills.OnAddSkill -= Decorate;
        Skills.OnRemoveSkill -= Undecorate;
        foreach (var skill in _decorated)
        {
            _modifiers.RemoveFrom(skill.StatsStorage);
        }

        _decorated.Clear();
    }

    private void Decorate(IActiveSkill skill)
    {
        if ((Model.ApplyToAllSkills || skill.Key == Model.ModifiedSkill?.SkillKey) && _decorated.Add(skill))
        {
            _modifiers.AddTo(skill.StatsStorage);
        }
    }

    private void Undecorate(IActiveSkill skill)
    {
        if (_decorated.Remove(skill))
        {
            _modifiers.RemoveFrom(skill.StatsStorage);
        }
    }
}
