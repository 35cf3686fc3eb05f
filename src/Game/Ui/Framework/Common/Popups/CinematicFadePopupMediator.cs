using Skyline.Engine.Core.Injection;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Opens the cutscene fade on request. It doesn't count as an open window.</summary>
public sealed class CinematicFadePopupMediator(IWindowModelsFactory windowModelsFactory, IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), IInitialize
{
    public void Initialize()
    {
        var viewModel = windowModelsFactory.Build<CinematicFadePopupModel>(asSingle: true);
        viewModel.TryShow.AddListener(viewModel.Show.Execute);
    }
}
