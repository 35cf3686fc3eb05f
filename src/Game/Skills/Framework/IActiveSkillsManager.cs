namespace Skyline.Skills.Framework;

/// <summary>A unit's skills in their order; one runs at a time.</summary>
public interface IActiveSkillsManager : ISkillManager
{
    event Action<IActiveSkill>? OnAddSkill;

    event Action<IActiveSkill>? OnRemoveSkill;

    IReadOnlyList<IActiveSkill> AllSkills { get; }

    IActiveSkill? RunningSkill { get; }

    bool HasRunningSkill { get; }

    /// <summary>Never null: a missing skill yields an empty one, which is never available.</summary>
    IActiveSkill Get(ActiveSkillModel model);

    IActiveSkill? Get(string skillTypeName);

    IActiveSkill Add(ActiveSkillModel model);

    void Remove(ActiveSkillModel model);

    IActiveSkill Use(ActiveSkillModel model);

    void InterruptAll();
}
