using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.LootBoxes;

/// <summary>What the button of a loot box shows.</summary>
public sealed record OpenBoxButtonState(bool IsVisible, bool IsFree, Sprite? Icon, string Label);

/// <summary>The prompt to open a loot box, and the cash that counts up over the hero's head.</summary>
public sealed class LootBoxPopupViewModel : PopupViewModelBase
{
    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    public IReactiveProperty<SceneObject?> PlayerHeadPosition { get; } = new ReactiveProperty<SceneObject?>();

    /// <summary>Where the flying cash starts; set by the view.</summary>
    public IReactiveProperty<Element?> CashSpawnAnchor { get; } = new ReactiveProperty<Element?>();

    public IActionCommand PlayCollectEffect { get; } = new ActionCommand();

    public IActionCommand OnOpenBoxButtonClick { get; } = new ActionCommand();

    [CommandBinding("ShowOpenBoxButton")]
    public INotifyCommand<OpenBoxButtonState> ShowOpenBoxButton { get; } = new NotifyCommand<OpenBoxButtonState>();

    [CommandBinding("OpenBox")]
    public INotifyCommand<int> OpenBox { get; } = new NotifyCommand<int>();
}
