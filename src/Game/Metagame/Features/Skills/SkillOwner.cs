using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Base class of skill owners: heroes and gadgets.</summary>
public abstract class SkillOwner(SkillOwnerState state, ISkillFactory skillFactory)
{
    private readonly SkillOwnerState _state = AssertUtils.Required(state);
    private readonly ISkillFactory _skillFactory = AssertUtils.Required(skillFactory);

    public IReadOnlyList<Skill> Skills => [.. AllSkillStates.Select(_skillFactory.Create)];

    /// <summary>The records of every skill that the owner has.</summary>
    protected abstract IEnumerable<SkillState> AllSkillStates { get; }

    public bool HasSkill(SkillId skillId) => FindSkill(skillId) is not null;

    /// <summary>Whether the owner has the skill for good, not on loan.</summary>
    public bool OwnsSkill(SkillId skillId) => _state.Skills.Exists(skill => skill.Id == skillId);

    public Skill? FindSkill(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId, nameof(skillId));
        var skillState = AllSkillStates.FirstOrDefault(skill => skill.Id == skillId);
        return skillState is null ? null : _skillFactory.Create(skillState);
    }

    public Skill FindOrCreateNotObtainedSkill(SkillId skillId) => FindSkill(skillId) ?? _skillFactory.CreateNotObtained(skillId);

    /// <summary>Gives the skill for good; one that the owner has keeps the higher level.</summary>
    public virtual Skill AddSkill(SkillId skillId, int level)
    {
        if (FindSkill(skillId) is { } owned)
        {
            owned.RaiseTo(level);
            return owned;
        }

        var skill = _skillFactory.Create(skillId, level);
        _state.Skills.Add(skill.State);
        return skill;
    }

    /// <summary>Forgets the skills of an owner that the player is about to lose.</summary>
    internal virtual void ForgetSkills()
    {
        foreach (var skill in AllSkillStates)
        {
            _skillFactory.Remove(skill.Id);
        }
    }
}
