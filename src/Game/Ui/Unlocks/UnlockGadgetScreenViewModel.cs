using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Unlocks;

/// <summary>The screen that announces a gadget.</summary>
public sealed class UnlockGadgetScreenViewModel : ScreenViewModelBase
{
    public IActionCommand Close { get; } = new ActionCommand();

    public IReactiveProperty<string?> GadgetId { get; } = new ReactiveProperty<string?>();

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> GadgetIcon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("Name")]
    public IReactiveProperty<string?> GadgetName { get; } = new ReactiveProperty<string?>();

    [DataBinding("Description")]
    public IReactiveProperty<string?> DescriptionKey { get; } = new ReactiveProperty<string?>();
}
