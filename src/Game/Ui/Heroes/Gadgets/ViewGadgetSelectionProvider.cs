using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Heroes.Gadgets;

/// <inheritdoc cref="IViewGadgetSelectionProvider"/>
public sealed class ViewGadgetSelectionProvider(IGadgetProvider gadgetProvider)
    : IViewGadgetSelectionProvider, IViewSkillOwnerSelectionProvider
{
    public event Action<GadgetId?>? GadgetSelected;

    public event Action<string?>? SkillOwnerSelected;

    public GadgetId? SelectedGadgetId { get; private set; }

    public string? SelectedSkillOwnerId => SelectedGadgetId;

    public void SelectGadget(GadgetId? gadgetId)
    {
        SelectedGadgetId = (string?)gadgetId is null ? null : gadgetProvider.Find(gadgetId!)?.Id;
        GadgetSelected?.Invoke(SelectedGadgetId);
        SkillOwnerSelected?.Invoke(SelectedGadgetId);
    }

    public void UnselectGadget() => SelectGadget(null);
}
