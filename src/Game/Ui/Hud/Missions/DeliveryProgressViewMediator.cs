using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Ui.Hud.Missions;

/// <summary>Feeds the delivery counter from signals; updates that arrive while it is hidden are lost.</summary>
public sealed class DeliveryProgressViewMediator(ISignalObservable signalBus, IWindowModelsFactory windowModelsFactory)
    : IViewMediator, INeedInitialize
{
    private DeliveryProgressViewModel _viewModel = null!;
    private bool _isEnabled;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<DeliveryProgressViewModel>(asSingle: true);
        signalBus.Subscribe<ClearDeliveryProgressSignal>(_viewModel.Clear.Execute);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
    }

    public void Enable()
    {
        if (!_isEnabled)
        {
            _isEnabled = true;
            signalBus.Subscribe<UpdateDeliveryProgressSignal>(OnUpdate);
            _viewModel.Show.Execute(null);
        }
    }

    public void Disable()
    {
        _isEnabled = false;
        signalBus.Unsubscribe<UpdateDeliveryProgressSignal>(OnUpdate);
    }

    private void OnUpdate(UpdateDeliveryProgressSignal signal)
    {
        _viewModel.CanShow.SetAndNotify(true);
        _viewModel.MaxItemsCount.SetAndNotify(signal.MaxItemsCount);
        _viewModel.CurrentItemIndex.SetAndNotify(signal.CurrentItemIndex);
    }
}
