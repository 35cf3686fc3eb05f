using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Progress;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>A gadget in its family's row; without an id it is the row's empty slot.</summary>
public sealed class GadgetSelectButtonViewModel : ComponentViewModelBase
{
    [DataBinding("GadgetId")]
    public IReactiveProperty<string?> GadgetId { get; } = new ReactiveProperty<string?>();

    [DataBinding("GadgetFamily")]
    public IReactiveProperty<string> GadgetFamily { get; } = new ReactiveProperty<string>("");

    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("IsSelected")]
    public IReactiveProperty<bool> IsSelected { get; } = new ReactiveProperty<bool>();

    public DotProgressViewModel UpgradeProgress { get; } = new();

    /// <summary>The button's own object, for tutorials to point at.</summary>
    public IReactiveProperty<SceneObject?> SceneObject { get; } = new ReactiveProperty<SceneObject?>();

    /// <summary>Takes the ids of the gadget and of its family.</summary>
    public INotifyCommand<string?, string> Select { get; } = new NotifyCommand<string?, string>();
}
