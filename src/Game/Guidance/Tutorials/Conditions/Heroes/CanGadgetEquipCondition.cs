using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Gadgets;

namespace Skyline.Guidance.Tutorials.Conditions.Heroes;

/// <summary>Holds once the player has a gadget.</summary>
public sealed class CanGadgetEquipCondition(GadgetId gadgetId) : TutorialCondition
{
    private IGadgetService _gadgets = null!;

    [Inject]
    public void Construct(IGadgetService gadgets) => _gadgets = gadgets;

    protected override bool Check() => _gadgets.IsGadgetObtained(gadgetId);
}
