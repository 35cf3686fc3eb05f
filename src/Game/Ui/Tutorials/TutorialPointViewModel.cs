using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Tutorials;

/// <summary>The marker on the target, and the shade around it.</summary>
public sealed class TutorialPointViewModel : ComponentViewModelBase
{
    [DataBinding("IsVisible")]
    public IReactiveProperty<bool> IsVisible { get; } = new ReactiveProperty<bool>();

    /// <summary>The player goes back instead of pressing the target.</summary>
    public IActionCommand Leave { get; } = new ActionCommand();

    /// <summary>The step has changed, and the next one is shaded as well, or not.</summary>
    [CommandBinding("KeepShade")]
    public INotifyCommand<bool> KeepShade { get; } = new NotifyCommand<bool>();

    [CommandBinding("SnapToObject")]
    public INotifyCommand<SceneObject> SnapToObject { get; } = new NotifyCommand<SceneObject>();
}
