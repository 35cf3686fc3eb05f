/*
 * Turns a request on the fade's view model into two steps: enabling this mediator, then running
 * the Show command with the requester's callback.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Popups;

/// <summary>Opens the fade on request.</summary>
public sealed class FadePopupViewMediator(IWindowModelsFactory windowModelsFactory, IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), IInitialize
{
    private FadePopupViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<FadePopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(Enable);
    }

    private void Enable(Action? completeAction)
    {
        // Calls the inherited overload without parameters, so this is not recursion.
        Enable();
        _viewModel.Show.Execute(completeAction);
    }
}
