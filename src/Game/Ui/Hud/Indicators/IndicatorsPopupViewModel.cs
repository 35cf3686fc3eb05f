using System.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>All markers that point at things in the world.</summary>
public sealed class IndicatorsPopupViewModel : PopupViewModelBase
{
    public IReactiveCollection<IndicatorViewModel> Indicators { get; } = new ReactiveCollection<IndicatorViewModel>();

    /// <summary>Where a zip would go.</summary>
    [DataBinding("WebIndicatorPosition")]
    public IReactiveProperty<Vector3> WebIndicatorPosition { get; } = new ReactiveProperty<Vector3>();

    [DataBinding("IsWebIndicatorVisible")]
    public IReactiveProperty<bool> IsWebIndicatorVisible { get; } = new ReactiveProperty<bool>();

    /// <summary>The zip point is the fleeing car.</summary>
    [DataBinding("IsWebIndicatorHasMissionStyle")]
    public IReactiveProperty<bool> IsWebIndicatorHasMissionStyle { get; } = new ReactiveProperty<bool>();

    [CommandBinding("AddIndicator")]
    public INotifyCommand<IndicatorViewModel> AddIndicator { get; } = new NotifyCommand<IndicatorViewModel>();

    /// <summary>Takes the marker's id.</summary>
    [CommandBinding("RemoveIndicator")]
    public INotifyCommand<string> RemoveIndicator { get; } = new NotifyCommand<string>();

    [CommandBinding("ClearAllIndicators")]
    public IActionCommand ClearAllIndicators { get; } = new ActionCommand();

    /// <summary>Where the chase's guide line starts.</summary>
    public IReactiveProperty<Element?> CarIndicator { get; } = new ReactiveProperty<Element?>();

    /// <summary>Where the chase's guide line ends.</summary>
    public IReactiveProperty<Element?> ZipButton { get; } = new ReactiveProperty<Element?>();
}
