namespace Skyline.Skills.Framework.Passive;

/// <summary>A unit's passive skills.</summary>
public interface IPassiveSkillsManager : ISkillManager
{
    event Action<IPassiveSkill>? OnActivated;

    event Action<IPassiveSkill>? OnDeactivated;

    IReadOnlyList<IPassiveSkill> Skills { get; }

    void Add(PassiveSkillModel skillModel);

    void Remove(PassiveSkillModel skillModel);

    /// <summary>Switches on again whatever is enabled.</summary>
    void Refresh();

    void Tick(float step);
}
