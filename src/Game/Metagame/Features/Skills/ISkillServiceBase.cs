using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>What the player can do with skills of any owner.</summary>
public interface ISkillServiceBase
{
    bool IsObtained(SkillId skillId);

    /// <summary>Whether the way to the skill is open and the player can pay it.</summary>
    bool CanObtain(SkillId skillId);

    /// <summary>Whether the way to a skill that the player lacks is open, whatever it costs.</summary>
    bool HasObtainedParentSkills(SkillId skillId);

    void Obtain(SkillId skillId);

    IReadOnlyList<SkillSlot> GetChildSkills(SkillId skillId);
}
