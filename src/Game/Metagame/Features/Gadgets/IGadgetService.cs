using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>What the player can do with gadgets.</summary>
public interface IGadgetService
{
    bool IsGadgetObtained(GadgetId gadgetId);

    void AddGadget(GadgetId gadgetId);

    /// <summary>Puts a gadget on in place of the one of its family.</summary>
    void ForceEquipGadget(GadgetId gadgetId);

    void UnequipGadget(GadgetId gadgetId);

    IReadOnlyList<Gadget> GetGadgets(CharacterId characterId);
}
