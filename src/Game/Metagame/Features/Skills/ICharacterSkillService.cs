using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>What the player can do with the skills of heroes.</summary>
public interface ICharacterSkillService : ISkillServiceBase
{
    void ObtainForFree(SkillId skillId);

    /// <summary>Lends a skill until the campaign mission is over.</summary>
    void ObtainTemporary(SkillId skillId);

    void RemoveAllTemporary();

    /// <summary>The skills whose prerequisites are met, obtained or not.</summary>
    IReadOnlyList<Skill> GetUnlockedSkills(CharacterId characterId);

    IReadOnlyList<SkillSlot> GetRootSkills(CharacterId characterId);

    IReadOnlyList<Skill> GetAvailablePrioritizedSkills(SkillPriorityOrder skillPriorityOrder, int skillCount);
}
