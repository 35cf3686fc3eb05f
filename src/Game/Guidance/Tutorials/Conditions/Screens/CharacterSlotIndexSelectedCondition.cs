using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Features.Heroes;
using Skyline.Ui.Heroes;

namespace Skyline.Guidance.Tutorials.Conditions.Screens;

/// <summary>Compares the shown hero's position among the obtained ones, which is -1 for any other hero.</summary>
public sealed class CharacterSlotIndexSelectedCondition(int slotIndex, bool isNonSelected) : TutorialCondition
{
    private ICharacterProvider _characters = null!;
    private IViewCharacterSelectionProvider _selection = null!;

    [Inject]
    public void Construct(ICharacterProvider characters, IViewCharacterSelectionProvider selection)
    {
        _characters = characters;
        _selection = selection;
    }

    protected override bool Check() =>
        (_characters.GetObtained().ToList().FindIndex(hero => hero.Id == _selection.SelectedCharacterId) == slotIndex) ^ isNonSelected;
}
