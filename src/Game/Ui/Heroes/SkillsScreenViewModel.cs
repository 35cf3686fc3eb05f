using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Gadgets;
using Skyline.Ui.Heroes.Preview;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Heroes.Skins;

namespace Skyline.Ui.Heroes;

/// <summary>The hero screen: the list of heroes, and the selected one's details, skills, gadgets and skins.</summary>
public sealed class SkillsScreenViewModel : ScreenViewModelBase
{
    public IActionCommand Back { get; } = new ActionCommand();

    public IActionCommand GadgetOpened { get; } = new ActionCommand();

    public IActionCommand SkinOpened { get; } = new ActionCommand();

    [CommandBinding("HasUpgrades")]
    public INotifyCommand<bool, TabButtonView.TabType> HasUpgrades { get; } = new NotifyCommand<bool, TabButtonView.TabType>();

    public PreviewCharacterViewModel PreviewCharacterViewModel { get; } = new();

    public CharacterSelectViewModel CharacterSelectViewModel { get; } = new();

    public SkillTreeViewModel CharacterSkillTreeViewModel { get; } = new();

    public GadgetSelectViewModel GadgetSelectViewModel { get; } = new();

    public SkinsSelectViewModel SkinsSelectViewModel { get; } = new();

    /// <summary>The nodes of the hero's tree, then those of the gadget's.</summary>
    public IEnumerable<SkillViewModel> SkillNodes =>
        CharacterSkillTreeViewModel.Nodes.Concat(GadgetSelectViewModel.GadgetUpgradeViewModel.SkillTreeViewModel.Nodes);

    public IReactiveProperty<TabButtonView.TabType> CurrentTabType { get; } = new ReactiveProperty<TabButtonView.TabType>();

    [CommandBinding("SelectTab")]
    public INotifyCommand<TabButtonView.TabType> SelectTab { get; } = new NotifyCommand<TabButtonView.TabType>();

    /// <summary>Unlocks or locks all tabs but the details.</summary>
    [CommandBinding("EnableTab")]
    public INotifyCommand<bool> EnableTab { get; } = new NotifyCommand<bool>();

    /// <summary>Tells how the hero with this id is unlocked.</summary>
    [CommandBinding("ShowUnlockLabel")]
    public INotifyCommand<string> ShowUnlockLabel { get; } = new NotifyCommand<string>();

    [CommandBinding("DisableUnlockLabels")]
    public IActionCommand DisableUnlockLabels { get; } = new ActionCommand();
}
