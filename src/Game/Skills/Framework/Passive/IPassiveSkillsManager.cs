namespace Skyline.Skills.Framework.Passive;

/// <summary>A unit's passive skills.</summary>
public interface IPassiveSkillsManager : ISkillManager
{
    event Action<IPassiveSkill>? OnActivated;

    event Action<IPassiveSkill>? OnDeactivated;

    IReadOnlyList<IPassiveSkill> Skills { get; }

    void Add(PassiveSkillModel skillModel);

    void Remove(PassiveSkillModel skillModel);

    /// <summary>Restarts all enabled skills.</summary>
    void Refresh();

    void Tick(float step);
}
