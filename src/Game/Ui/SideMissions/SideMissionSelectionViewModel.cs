using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.SideMissions;

/// <summary>The popup in which the player picks the next chain of side missions.</summary>
public sealed class SideMissionSelectionViewModel : PopupViewModelBase
{
    [DataBinding("Item")]
    public IReactiveCollection<SideMissionViewModel> Items { get; } = new ReactiveCollection<SideMissionViewModel>();
}
