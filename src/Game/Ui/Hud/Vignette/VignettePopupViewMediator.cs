using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Vignette;

/// <summary>Passes requests for a blink on to the vignette.</summary>
public sealed class VignettePopupViewMediator(IWindowModelsFactory windowModelsFactory, SignalBus signalBus)
    : IViewMediator, IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    private VignettePopupViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<VignettePopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        signalBus.Subscribe<ShowVignetteSignal>(ShowVignette).AddTo(_subscriptions);
    }

    public void Dispose() => _subscriptions.Dispose();

    public void Enable() => _viewModel.Show.Execute(null);

    public void Disable()
    {
    }

    private void ShowVignette(ShowVignetteSignal signal) => _viewModel.Blink.Execute(signal.Config);
}
