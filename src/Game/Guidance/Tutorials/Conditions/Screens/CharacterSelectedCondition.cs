using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Heroes;

namespace Skyline.Guidance.Tutorials.Conditions.Screens;

/// <summary>Holds while the hero screen shows a hero.</summary>
public sealed class CharacterSelectedCondition(CharacterId character) : TutorialCondition
{
    private IViewCharacterSelectionProvider _selection = null!;

    [Inject]
    public void Construct(IViewCharacterSelectionProvider selection) => _selection = selection;

    protected override bool Check() => _selection.SelectedCharacterId == character;
}
