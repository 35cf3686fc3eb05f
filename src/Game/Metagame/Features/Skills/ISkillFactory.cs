using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Metagame.Features.Skills;

/// <summary>Makes skills, one object for each of them, so that all who show a skill see its level change.</summary>
public interface ISkillFactory
{
    Skill CreateNotObtained(SkillId skillId);

    Skill Create(SkillId skillId, int level);

    Skill Create(SkillState skillState);

    /// <summary>Forgets a skill that its owner has lost: the next request begins anew.</summary>
    void Remove(SkillId skillId);
}
