using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Header;

/// <summary>The row of district tabs.</summary>
public sealed class DistrictProgressionHeaderButtonsViewModel : ComponentViewModelBase
{
    [DataBinding("Item")]
    public IReactiveCollection<DistrictProgressionHeaderButtonViewModel> Items { get; } =
        new ReactiveCollection<DistrictProgressionHeaderButtonViewModel>();

    [CommandBinding("MoveEmptyElementToEnd")]
    public IActionCommand MoveEmptyElementToEnd { get; } = new ActionCommand();
}
