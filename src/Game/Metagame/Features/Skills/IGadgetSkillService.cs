using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Skills;

/// <summary>What the player can do with the skills of gadgets.</summary>
public interface IGadgetSkillService : ISkillServiceBase
{
    /// <summary>The skills whose prerequisites are met, obtained or not.</summary>
    IReadOnlyList<Skill> GetUnlockedSkills(GadgetId gadgetId);

    IReadOnlyList<SkillSlot> GetRootSkills(GadgetId gadgetId);
}
