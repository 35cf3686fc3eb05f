using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Metagame.Features.Skills;

/// <summary>The skill trees of heroes.</summary>
public interface ICharacterSkillTreeModel
{
    IReadOnlyList<Skill> GetAllSkills(Character character);

    /// <summary>The skills whose prerequisites are met, obtained or not.</summary>
    IReadOnlyList<Skill> GetUnlockedSkills(Character character);

    bool CanObtainSkill(Character character, SkillId skillId);

    IReadOnlyList<SkillSlot> GetRootSkills(Character character);

    IReadOnlyList<SkillSlot> GetChildSkills(Character character, SkillId skillId);
}
