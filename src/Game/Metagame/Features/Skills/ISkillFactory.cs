using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Creates and caches one object per skill, so that all views see its level change.</summary>
public interface ISkillFactory
{
    Skill CreateNotObtained(SkillId skillId);

    Skill Create(SkillId skillId, int level);

    Skill Create(SkillState skillState);

    /// <summary>Evicts a skill that its owner has lost from the cache.</summary>
    void Remove(SkillId skillId);
}
