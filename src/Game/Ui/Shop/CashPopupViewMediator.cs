using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Features.Economy;
using Skyline.Missions.Flow;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Ui.Shop;

/// <summary>Keeps the cash counter at the displayed cash, which trails the saved cash while coins fly.</summary>
public sealed class CashPopupViewMediator(
    IWindowModelsFactory windowModelsFactory, IInventoryDecorator inventoryDecorator, IPopupProvider popupProvider,
    ISignalObservable signals)
    : IViewMediator, INeedInitialize
{
    private CashPopupViewModel _viewModel = null!;
    private IDisposable? _subscription;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<CashPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.OpenCashShop.AddListener(TryOpenCashShop);

        // A mission without results pays cash that no screen counts in.
        signals.Subscribe<CampaignMissionClearedSignal>(inventoryDecorator.Reset);
    }

    public void Enable()
    {
        _viewModel.Show.Execute(null);
        _viewModel.IsAddVisible.Value = true;
        _subscription ??= inventoryDecorator.Cash.Subscribe(UpdateCash);
    }

    public void Disable()
    {
        _subscription?.Dispose();
        _subscription = null;

        // Cash that no screen counted in must be there when the counter shows next.
        inventoryDecorator.Reset();
    }

    private void UpdateCash(int value) => _viewModel.Cash.Value = value;

    private void TryOpenCashShop() => popupProvider.Show<CashShopPopupViewModel>(null, asSingle: true);
}
