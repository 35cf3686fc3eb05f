/*
 * Adds to the common skill questions the link between a skill and its gadget, in both directions.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>Reads the skills of gadgets.</summary>
public interface IGadgetSkillConfiguration : ISkillConfigurationBase
{
    GadgetId GetGadget(SkillId skillId);

    IReadOnlyList<SkillId> GetAllSkills(GadgetId gadgetId);
}
