using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Progress;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>The selected gadget, described by its main skill.</summary>
public sealed class GadgetDetailsViewModel : ComponentViewModelBase
{
    public string GadgetId { get; set; } = "";

    /// <summary>A phrase key.</summary>
    [DataBinding("SkillName")]
    public IReactiveProperty<string?> SkillName { get; } = new ReactiveProperty<string?>();

    [DataBinding("SkillIcon")]
    public IReactiveProperty<Sprite?> SkillIcon { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>A phrase key.</summary>
    [DataBinding("SkillDescription")]
    public IReactiveProperty<string?> SkillDescription { get; } = new ReactiveProperty<string?>();

    [DataBinding("SkillPreviewImage")]
    public IReactiveProperty<Sprite?> SkillPreviewImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("SkillPreviewVideoClip")]
    public IReactiveProperty<ITemplate?> SkillPreviewVideoClip { get; } = new ReactiveProperty<ITemplate?>();

    [DataBinding("IsGadgetEquip")]
    public IReactiveProperty<bool> IsGadgetEquip { get; } = new ReactiveProperty<bool>();

    public IReactiveProperty<IReadOnlyList<SkillComboViewModel>?> ComboViewModels { get; } =
        new ReactiveProperty<IReadOnlyList<SkillComboViewModel>?>();

    public DotProgressViewModel UpgradeProgress { get; } = new();

    /// <summary>The player has chosen the gadget, and goes on with what can be done with it.</summary>
    [CommandBinding("TakeFocus")]
    public IActionCommand TakeFocus { get; } = new ActionCommand();

    public INotifyCommand<string> Equip { get; } = new NotifyCommand<string>();

    public INotifyCommand<string> Unequip { get; } = new NotifyCommand<string>();

    public INotifyCommand<string> Upgrade { get; } = new NotifyCommand<string>();
}
