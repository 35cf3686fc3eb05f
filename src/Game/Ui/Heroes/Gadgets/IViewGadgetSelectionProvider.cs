using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>The gadget that the hero screen shows.</summary>
public interface IViewGadgetSelectionProvider
{
    /// <summary>Raised by every selection, even of the same gadget.</summary>
    event Action<GadgetId?>? GadgetSelected;

    GadgetId? SelectedGadgetId { get; }

    /// <summary>A gadget that the player doesn't own selects nothing.</summary>
    void SelectGadget(GadgetId? gadgetId);

    void UnselectGadget();
}
