using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Heroes.Gadgets;

namespace Skyline.Guidance.Tutorials.Conditions.Screens;

/// <summary>Holds while a gadget is selected on the hero screen.</summary>
public sealed class GadgetSlotSelectedCondition(GadgetId gadgetId) : TutorialCondition
{
    private IViewGadgetSelectionProvider _selection = null!;

    [Inject]
    public void Construct(IViewGadgetSelectionProvider selection) => _selection = selection;

    protected override bool Check() => _selection.SelectedGadgetId == gadgetId;
}
