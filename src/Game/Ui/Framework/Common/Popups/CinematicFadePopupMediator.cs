using Skyline.Engine.Composition;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Opens the cutscenes' cover when it is asked for. It doesn't count as an open window.</summary>
public sealed class CinematicFadePopupMediator(IWindowModelsFactory windowModelsFactory, IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), IInitialize
{
    public void Initialize()
    {
        var viewModel = windowModelsFactory.Build<CinematicFadePopupModel>(asSingle: true);
        viewModel.TryShow.AddListener(viewModel.Show.Execute);
    }
}
