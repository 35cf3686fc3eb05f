using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>What the player can do with skills of any owner.</summary>
public interface ISkillServiceBase
{
    bool IsObtained(SkillId skillId);

    /// <summary>Whether the skill's prerequisites are met and the player can afford it.</summary>
    bool CanObtain(SkillId skillId);

    /// <summary>Whether the prerequisites of an unowned skill are met, regardless of price.</summary>
    bool HasObtainedParentSkills(SkillId skillId);

    void Obtain(SkillId skillId);

    IReadOnlyList<SkillSlot> GetChildSkills(SkillId skillId);
}
