using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;

namespace Skyline.Ui.Hud.QuickTimeEvents;

/// <summary>Opens the quick-time popup on request.</summary>
public sealed class QuickTimeEventsPopupViewMediator(IWindowModelsFactory windowModelsFactory) : IViewMediator, INeedInitialize
{
    private QuickTimeEventsPopupViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<QuickTimeEventsPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(Enable);
    }

    public void Enable(Action? completeAction) => _viewModel.Show.Execute(completeAction);

    public void Enable()
    {
    }

    public void Disable()
    {
    }
}
