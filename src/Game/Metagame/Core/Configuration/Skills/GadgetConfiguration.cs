/*
 * Looks up a gadget by id at each call and returns one of its stored properties.
 */
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <inheritdoc cref="IGadgetConfiguration"/>
public sealed class GadgetConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IGadgetConfiguration
{
    public GadgetFamilyId GetFamily(GadgetId gadgetId) => Config.GetGadgetConfig(gadgetId).FamilyId;

    public CharacterId GetCharacter(GadgetId gadgetId) => Config.GetGadgetConfig(gadgetId).CharacterId;

    /// <summary>
    /// This is the gadget's own list from the configuration, not a copy made here.
    /// </summary>
    public IReadOnlyList<SkillId> GetDefaultSkills(GadgetId gadgetId) => Config.GetGadgetConfig(gadgetId).DefaultSkills;
}
