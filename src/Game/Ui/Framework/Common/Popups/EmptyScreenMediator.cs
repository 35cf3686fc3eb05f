using Skyline.Engine.Core.Injection;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Keeps the empty screen's view model. Opening that screen shows nothing, so nothing here listens to it.</summary>
public sealed class EmptyScreenMediator(IWindowModelsFactory windowModelsFactory, IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), IInitialize
{
    private EmptyScreenViewModel _viewModel = null!;

    public void Initialize() => _viewModel = windowModelsFactory.Build<EmptyScreenViewModel>(asSingle: true);

    public override void Enable()
    {
        base.Enable();
        _viewModel.Show.Execute(null);
    }
}
