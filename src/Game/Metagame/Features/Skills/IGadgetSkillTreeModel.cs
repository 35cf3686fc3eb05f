using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Gadgets;

namespace Skyline.Metagame.Features.Skills;

/// <summary>The skill trees of gadgets.</summary>
public interface IGadgetSkillTreeModel
{
    IReadOnlyList<Skill> GetAllSkills(Gadget gadget);

    /// <summary>The skills whose prerequisites are met, obtained or not.</summary>
    IReadOnlyList<Skill> GetUnlockedSkills(Gadget gadget);

    bool CanObtainSkill(Gadget gadget, SkillId skillId);

    IReadOnlyList<SkillSlot> GetRootSkills(Gadget gadget);

    IReadOnlyList<SkillSlot> GetChildSkills(Gadget gadget, SkillId skillId);
}
