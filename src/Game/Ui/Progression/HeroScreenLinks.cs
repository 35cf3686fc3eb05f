using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Ui.Heroes.Gadgets;

namespace Skyline.Ui.Progression;

/// <summary>Opens the hero screen on something that the player has just received.</summary>
public sealed class HeroScreenLinks(
    IUINavigator navigator,
    ICharacterProvider characterProvider,
    IViewCharacterSelectionProvider characterSelection,
    IViewGadgetSelectionProvider gadgetSelection)
{
    public void ShowCharacter(CharacterId characterId) => Open(characterId, TabButtonView.TabType.Details);

    public void ShowSkin(CharacterSkinId skinId)
    {
        if (characterProvider.Find(skinId) is { } owner)
        {
            Open(owner.Id, TabButtonView.TabType.Skins);
        }
    }

    public void ShowGadget(GadgetId gadgetId)
    {
        if (characterProvider.Find(gadgetId) is { } owner)
        {
            Open(owner.Id, TabButtonView.TabType.Gadgets);
            gadgetSelection.SelectGadget(gadgetId);
        }
    }

    public void ShowSkill(SkillId skillId)
    {
        if (characterProvider.Find(skillId) is { } owner)
        {
            var tree = Open(owner.Id, TabButtonView.TabType.Skills).CharacterSkillTreeViewModel;
            var node = tree.Nodes.FirstOrDefault(node => node.SkillId.Value == skillId);
            node?.Select.Execute(node.View.Value!);
        }
    }

    private SkillsScreenViewModel Open(CharacterId characterId, TabButtonView.TabType tab)
    {
        var screen = navigator.Show<SkillsScreenViewModel>();
        characterSelection.SelectCharacter(characterId);
        screen.SelectTab.Execute(tab);
        return screen;
    }
}
