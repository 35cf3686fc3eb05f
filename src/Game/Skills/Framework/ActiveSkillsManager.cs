using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Input;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <summary><inheritdoc cref="IActiveSkillsManager"/> Enabled skills come first, in the order in which they were added.</summary>
public sealed class ActiveSkillsManager : IActiveSkillsManager
{
    public static readonly EmptySkill EmptySkill = new();

    private readonly List<IActiveSkill> _allSkills = [];
    private readonly IUnit _unit;
    private readonly Container _container;

    public ActiveSkillsManager(IUnit unit, Container container)
    {
        _unit = unit;
        _container = container;
        unit.State.Attributes.OnAttributesChanged += RefreshSkillsEnabledState;
    }

    public event Action<IActiveSkill>? OnAddSkill;

    public event Action<IActiveSkill>? OnRemoveSkill;

    public IReadOnlyList<IActiveSkill> AllSkills => _allSkills;

    public IActiveSkill? RunningSkill
    {
        get
        {
            foreach (var skill in _allSkills)
            {
                if (skill.Status == SkillStatus.Running)
                {
                    return skill;
                }
            }

            return null;
        }
    }

    public bool HasRunningSkill => RunningSkill is not null;

    public void Initialize()
    {
    }

    public IActiveSkill Get(ActiveSkillModel model)
    {
        foreach (var skill in _allSkills)
        {
            if (skill.Key == model.SkillKey)
            {
                return skill;
            }
        }

        return EmptySkill;
    }

    public IActiveSkill? Get(string skillTypeName) => _allSkills.Find(skill => skill.TypeName == skillTypeName);

    public IActiveSkill Add(ActiveSkillModel model)
    {
        var skill = Get(model);
        if (skill == EmptySkill)
        {
            skill = Build(model);
            _allSkills.Add(skill);
        }

        Enable(skill);
        PushSkillUp(skill);
        RefreshSkillsEnabledState();
        return skill;
    }

    /// <summary>Makes a skill for the unit that is no part of the set.</summary>
    public IActiveSkill Build(ActiveSkillModel model) => model.CreateSkill(_unit, _container);

    public void Remove(ActiveSkillModel model)
    {
        var skill = Get(model);
        if (skill == EmptySkill)
        {
            return;
        }

        SwitchOff(skill);
        PushSkillDown(skill);
        OnRemoveSkill?.Invoke(skill);
    }

    public IActiveSkill Use(ActiveSkillModel model)
    {
        var skill = Get(model);
        skill.Use(ButtonState.None);
        return skill;
    }

    /// <summary>A finisher runs together with the skill that chose it.</summary>
    public void InterruptAll()
    {
        var first = RunningSkill;
        var second = first is null ? null : _allSkills.Find(skill => skill != first && skill.Status == SkillStatus.Running);
        first?.Interrupt();
        second?.Interrupt();
    }

    public void Clear()
    {
        InterruptAll();
        _allSkills.Clear();
    }

    private static void SwitchOff(IActiveSkill skill)
    {
        if (skill.Status == SkillStatus.Running)
        {
            skill.Interrupt();
        }

        skill.IsEnabled = false;
    }

    private void Enable(IActiveSkill skill)
    {
        if (!skill.IsEnabled)
        {
            skill.IsEnabled = true;
            OnAddSkill?.Invoke(skill);
        }
    }

    private void Disable(IActiveSkill skill)
    {
        if (skill.IsEnabled)
        {
            SwitchOff(skill);
            OnRemoveSkill?.Invoke(skill);
        }
    }

    private void PushSkillUp(IActiveSkill skill)
    {
        for (var i = _allSkills.IndexOf(skill); i > 0 && !_allSkills[i - 1].IsEnabled; i--)
        {
            (_allSkills[i - 1], _allSkills[i]) = (skill, _allSkills[i - 1]);
        }
    }

    private void PushSkillDown(IActiveSkill skill)
    {
        for (var i = _allSkills.IndexOf(skill); i < _allSkills.Count - 1 && _allSkills[i + 1].IsEnabled; i++)
        {
            (_allSkills[i], _allSkills[i + 1]) = (_allSkills[i + 1], skill);
        }
    }

    /// <summary>Some units trade one skill family for another while they are in a certain state.</summary>
    private void RefreshSkillsEnabledState()
    {
        if (_unit.Stats.Preset?.SkillsEnabledStateConfig is not { CheckAnyAttribute.Length: > 0 } config)
        {
            return;
        }

        var isInState = UnitUtils.HasAnyAttribute(_unit, config.CheckAnyAttribute);
        SwitchFamily(config.DisableSkillFamily, !isInState);
        SwitchFamily(config.EnableSkillFamily, isInState);
    }

    private void SwitchFamily(string family, bool isOn)
    {
        if (family.Length == 0)
        {
            return;
        }

        for (var i = 0; i < _allSkills.Count; i++)
        {
            var skill = _allSkills[i];
            if (skill.Family != family)
            {
                continue;
            }

            if (isOn)
            {
                Enable(skill);
            }
            else
            {
                Disable(skill);
            }
        }
    }
}
