/*
 * Declares lookups from a gadget's id to its family, its hero and its initial skills.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>Reads gadgets.</summary>
public interface IGadgetConfiguration
{
    GadgetFamilyId GetFamily(GadgetId gadgetId);

    CharacterId GetCharacter(GadgetId gadgetId);

    IReadOnlyList<SkillId> GetDefaultSkills(GadgetId gadgetId);
}
