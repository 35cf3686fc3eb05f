using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skins;

/// <summary>One skin of the selected hero, and how it is had.</summary>
public sealed class SkinCellViewModel : ComponentViewModelBase
{
    /// <summary>The cell's own object, for tutorials to point at.</summary>
    public IReactiveProperty<SceneObject?> SceneObject { get; } = new ReactiveProperty<SceneObject?>();

    /// <summary>Whether a goal or a reward has made the skin free to take.</summary>
    public IReactiveProperty<bool> CanObtainSkinWithGoal { get; } = new ReactiveProperty<bool>();

    [DataBinding("SkinId")]
    public IReactiveProperty<string> SkinId { get; } = new ReactiveProperty<string>("");

    [DataBinding("CellType")]
    public IReactiveProperty<CharacterSkinCellType> CellType { get; } = new ReactiveProperty<CharacterSkinCellType>();

    /// <summary>Whether the hero wears it.</summary>
    [DataBinding("IsSelected")]
    public IReactiveProperty<bool> IsSelected { get; } = new ReactiveProperty<bool>();

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    public INotifyCommand<SkinCellViewModel> TryGetSkin { get; } = new NotifyCommand<SkinCellViewModel>();

    public INotifyCommand<string> GoalTipClick { get; } = new NotifyCommand<string>();

    [DataBinding("CashPrice")]
    public IReactiveProperty<string> CashPrice { get; } = new ReactiveProperty<string>("");

    [DataBinding("GoalText")]
    public IReactiveProperty<string> GoalText { get; } = new ReactiveProperty<string>("");

    /// <summary>The phrase key of a progression reward's name.</summary>
    [DataBinding("GoalTextKey")]
    public IReactiveProperty<string?> GoalTextKey { get; } = new ReactiveProperty<string?>();

    [DataBinding("GoalIcon")]
    public IReactiveProperty<Sprite?> GoalIcon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("TipText")]
    public IReactiveProperty<string?> GoalDescriptionKey { get; } = new ReactiveProperty<string?>();

    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    /// <summary>The argument of the tip's phrase.</summary>
    public int GoalCount { get; set; }
}
