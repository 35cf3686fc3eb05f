using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Guidance.Tutorials.Conditions.Heroes;

/// <summary>Holds while a gadget is equipped.</summary>
public sealed class IsGadgetEquippedCondition(GadgetId gadgetId) : TutorialCondition
{
    private ICharacterProvider _characters = null!;

    [Inject]
    public void Construct(ICharacterProvider characters) => _characters = characters;

    protected override bool Check() => _characters.Find(gadgetId)?.GadgetSet.IsGadgetEquipped(gadgetId) == true;
}
