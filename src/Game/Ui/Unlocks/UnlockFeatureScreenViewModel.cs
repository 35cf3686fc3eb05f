using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Unlocks;

/// <summary>The screen that announces a feature of the game.</summary>
public sealed class UnlockFeatureScreenViewModel : ScreenViewModelBase
{
    [DataBinding("BodyIcon")]
    public IReactiveProperty<Sprite?> BodyIcon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("LocalizedHeaderTextKey")]
    public IReactiveProperty<string?> LocalizedHeaderTextKey { get; } = new ReactiveProperty<string?>();

    [DataBinding("LocalizedBodyTextKey")]
    public IReactiveProperty<string?> LocalizedBodyTextKey { get; } = new ReactiveProperty<string?>();

    [DataBinding("LocalizedBottomTextKey")]
    public IReactiveProperty<string?> LocalizedBottomTextKey { get; } = new ReactiveProperty<string?>();

    public IActionCommand Close { get; } = new ActionCommand();
}
