using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>Finds the gadgets that the player has.</summary>
public interface IGadgetProvider
{
    Gadget? Find(GadgetId gadgetId);

    /// <summary>The gadget to which a skill belongs.</summary>
    Gadget? Find(SkillId skillId);
}
