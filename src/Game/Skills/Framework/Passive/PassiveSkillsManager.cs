using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive;

/// <summary><inheritdoc cref="IPassiveSkillsManager"/> What is added before <see cref="Initialize"/> starts to work with it.</summary>
public sealed class PassiveSkillsManager(IUnit unit, Container container) : IPassiveSkillsManager, IDisposable
{
    private readonly DisposableGroup _eventsListeners = new();
    private IPassiveSkill[] _skills = [];
    private bool _initialized;

    public event Action<IPassiveSkill>? OnActivated;

    public event Action<IPassiveSkill>? OnDeactivated;

    public IReadOnlyList<IPassiveSkill> Skills => _skills;

    public void Add(PassiveSkillModel skillModel)
    {
        var known = Find(skillModel);
        var skill = known ?? skillModel.CreateSkill(unit, container);
        skill.IsEnabled = true;
        if (_initialized)
        {
            Activate(skill);
        }

        if (known is null)
        {
            _skills = [.. _skills, skill];
        }
    }

    public void Remove(PassiveSkillModel skillModel)
    {
        if (Find(skillModel) is not { } skill)
        {
            return;
        }

        if (skill.IsActive)
        {
            skill.Deactivate();
            OnDeactivated?.Invoke(skill);
        }

        skill.IsEnabled = false;
    }

    public void Refresh()
    {
        foreach (var skill in _skills)
        {
            if (skill.IsActive)
            {
                skill.Deactivate();
            }

            if (skill.IsEnabled)
            {
                Activate(skill);
            }
        }
    }

    public void Tick(float step)
    {
        var skills = _skills;
        foreach (var skill in skills)
        {
            skill.Tick(step);
        }

        for (var i = skills.Length - 1; i >= 0; i--)
        {
            if (skills[i] is { IsActive: false, IsEnabled: true } ended)
            {
                ended.IsEnabled = false;
                OnDeactivated?.Invoke(ended);
            }
        }
    }

    public void Initialize()
    {
        if (_initialized)
        {
            return;
        }

        _initialized = true;
        _eventsListeners.Add(
            Runtime.Current.Samples.EachStep(() => unit.State.Health.Value, _ => HandleEvent(UnitEvent.HealthChanged), changesOnly: true));
        foreach (var skill in _skills)
        {
            Activate(skill);
        }

        HandleEvent(UnitEvent.HealthChanged);
    }

    public void Clear()
    {
        foreach (var skill in _skills)
        {
            if (skill.IsActive)
            {
                skill.Deactivate();
            }
        }

        _skills = [];
        Dispose();
    }

    public void Dispose() => _eventsListeners.Dispose();

    private IPassiveSkill? Find(PassiveSkillModel skillModel) => Array.Find(_skills, skill => skill.Key == skillModel.SkillKey);

    private void Activate(IPassiveSkill skill)
    {
        skill.Activate();
        OnActivated?.Invoke(skill);
    }

    private void HandleEvent(UnitEvent eventType)
    {
        foreach (var skill in _skills)
        {
            skill.HandleEvent(eventType);
        }
    }
}
