using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Unlocks;

/// <summary>The screen that announces a skin.</summary>
public sealed class UnlockSkinScreenViewModel : ScreenViewModelBase
{
    /// <summary>The screen can't be closed at once, and leads back to play.</summary>
    public IReactiveProperty<bool> WithTimer { get; } = new ReactiveProperty<bool>();

    public IReactiveProperty<string?> SkinId { get; } = new ReactiveProperty<string?>();

    public IActionCommand Close { get; } = new ActionCommand();

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> SkinIcon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("Description")]
    public IReactiveProperty<string?> DescriptionKey { get; } = new ReactiveProperty<string?>();

    /// <summary>The argument of the description.</summary>
    public int DescriptionCount { get; set; }
}
