using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>A button that is busy for a while after its click.</summary>
public sealed class ProcessingButtonViewModel : ComponentViewModelBase
{
    [DataBinding("IsProcessing")]
    public IReactiveProperty<bool> IsProcessing { get; } = new ReactiveProperty<bool>();

    /// <summary>Where hints for the button appear.</summary>
    public IReactiveProperty<Element?> ViewTransform { get; } = new ReactiveProperty<Element?>();

    public IActionCommand Click { get; } = new ActionCommand();
}
