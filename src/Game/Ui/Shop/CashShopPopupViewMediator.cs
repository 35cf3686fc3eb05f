/*
 * Fills the shop's rows, pauses the game while it is open and sells the free chest for a watched
 * ad. Initialize creates one row per cash product; Enable refreshes them through InitProductModel,
 * which either shows the chest as ready or starts a countdown. A watched ad buys the chest's
 * offer, saves the next refresh time, closes the shop and sends the cash flying. The refresh time
 * lives in the saved game, so the cooldown goes on while the shop is closed.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Offers;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Gifts;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Rewards.Flight;
using Skyline.Units.Services;
using Skyline.Utilities;
using Timer = Skyline.Utilities.Timers.Timer;

namespace Skyline.Ui.Shop;

/// <summary>Runs the cash shop and the cooldown of its free chest. The game is paused while the shop is open.</summary>
public sealed class CashShopPopupViewMediator(
    IGameStateStorage gameStateStorage, IWindowModelsFactory windowModelsFactory, IShopService shopService, IOfferService offerService,
    ResourceFlights flights, IInventoryDecorator inventoryDecorator, IAssetDatabase assetDatabase, IViewNavigationTrackingService tracking,
    RewardedAdProcessingUiWrapper adWrapper, IShopAdsConfiguration shopAdsConfiguration, ITimeScaleService timeScaleService, Clock clock)
    : ViewNavigationTrackingMediator(tracking), INeedInitialize
{
    public const string AdPlacement = "StoreCase";
    public const string ShopAdsChestIconKey = "Shop_Ads_Chest";
    private const double OpenCaseThrottleTimeout = 1;

    private CashShopPopupViewModel _viewModel = null!;
    /// <summary>
    /// The row with a zero price, set by InitProductModel before the timer or the chest's look is
    /// touched.
    /// </summary>
    private ShopProductViewModel _shopAdsItemViewModel = null!;
    /// <summary>
    /// Doubles as the open flag: it is set only between Enable and Disable.
    /// </summary>
    private IDisposable? _cashSubscription;
    private double _throttleEndTime;
    private Timer? _adsTimer;

    private bool IsOpen => _cashSubscription is not null;

    private bool IsAdsAvailable => GetAdsTimer() <= TimeSpan.Zero;

    private TimeSpan Cooldown => TimeSpan.FromMinutes(shopAdsConfiguration.CooldownMinutes);

    /// <summary>
    /// Evaluated again at each use, so it follows what the shop service currently returns.
    /// </summary>
    private IEnumerable<ShopProduct> CashProducts => shopService.GetProducts().Where(product => CashOf(product) is not null);

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<CashShopPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.Back.AddListener(BackClick);
        foreach (var product in CashProducts)
        {
            var row = new ShopProductViewModel { OfferId = { Value = product.OfferId.ToString() } };
            row.TryShowAds.AddListener(ShowAds);
            _viewModel.Products.Add(row);
        }
    }

    public override void Enable()
    {
        // The counter's button stays within reach above the open shop.
        if (IsOpen)
        {
            return;
        }

        base.Enable();
        SetPause(true);
        _cashSubscription = inventoryDecorator.Cash.Subscribe(UpdateCash);
        // Pairs products and rows by position, so the products must come in the same order as in
        // Initialize. Zip leaves out whatever has no partner.
        foreach (var (product, row) in CashProducts.Zip(_viewModel.Products))
        {
            InitProductModel(product, row);
        }

        // Comes after the rows are filled, because the view's Show picks the button to focus from
        // the state they were given.
        _viewModel.Show.Execute(null);
    }

    public override void Disable()
    {
        // Hide can come while the shop is closed; resetting the time scale then could end a pause
        // that the shop did not start.
        if (!IsOpen)
        {
            return;
        }

        base.Disable();
        SetPause(false);
        TryDisableTimer();
        _cashSubscription!.Dispose();
        _cashSubscription = null;
    }

    private void BackClick() => _viewModel.Hide.Execute(null);

    private void UpdateCash(int value) => _viewModel.Cash.Value = value;

    private void SetPause(bool value)
    {
        if (value)
        {
            timeScaleService.SetTimeScale(0f);
        }
        else
        {
            timeScaleService.ResetTimeScale();
        }
    }

    /// <summary>
    /// Takes the first cash item of the offer. The cast to int? keeps "no cash", which is null,
    /// apart from an amount of 0, which still counts as a cash product.
    /// </summary>
    private int? CashOf(ShopProduct product) => offerService.GetContent(product.OfferId)
        .Select(static item => item.Content is ResourceContent { Resource: Cash cash } ? cash.Amount : (int?)null)
        .FirstOrDefault(static amount => amount is not null);

    private void InitProductModel(ShopProduct product, ShopProductViewModel row)
    {
        row.ProductIcon.Value = assetDatabase.GetSprite(product.ContentPreviewId);
        row.Count.Value = CashOf(product) ?? 0;
        // The price alone decides: a product that costs nothing is the one opened by an ad.
        row.Type.Value = product.Price.IsZero ? ShopProductType.Ads : ShopProductType.Default;
        if (!product.Price.IsZero)
        {
            return;
        }

        _shopAdsItemViewModel = row;

        // A clock that was set back must not lock the chest for longer than one cooldown.
        if (GetAdsTimer() > Cooldown)
        {
            // With a cooldown of 30 minutes and a refresh time of 12:30, a clock set back to 09:00
            // would leave 3.5 hours to wait; this moves the refresh to 09:30.
            StartCooldown();
        }

        if (IsAdsAvailable)
        {
            UpdateAdsItem();
        }
        else
        {
            // The row keeps the content preview set above; UpdateAdsItem replaces it with the
            // chest icon when the wait ends.
            row.IsCollected.Value = true;
            EnableTimer();
        }
    }

    /// <summary>
    /// Zero or negative once the chest is ready: a refresh time of 12:30 gives 20 minutes at 12:10
    /// and minus 10 minutes at 12:40.
    /// </summary>
    private TimeSpan GetAdsTimer() => gameStateStorage.Get().ShopState.AdRefreshTime - clock.UtcNow;

    private void StartCooldown()
    {
        var state = gameStateStorage.Get();
        state.ShopState.AdRefreshTime = clock.UtcNow + Cooldown;
        gameStateStorage.Save(state);
    }

    private void EnableTimer()
    {
        TryDisableTimer();
        _adsTimer = new Timer("ShopView");
        _adsTimer.TimerTriggerAction += UpdateAdsItem;
        _adsTimer.TimerUpdateAction += UpdateTimer;
        // Fills the countdown at once instead of leaving it empty until the timer's first update.
        UpdateTimer(0);
        _adsTimer.Start(GetAdsTimer());
    }

    /// <summary>
    /// Ignores the timer's seconds and reads the remaining time from the clock, the same source
    /// that decides availability.
    /// </summary>
    private void UpdateTimer(int seconds) => _shopAdsItemViewModel.AdsTimer.Value = Countdown.FormatMinutes(GetAdsTimer());

    private void UpdateAdsItem()
    {
        _shopAdsItemViewModel.IsCollected.Value = false;
        _shopAdsItemViewModel.ProductIcon.Value = assetDatabase.GetSprite(new SpriteAssetId(ShopAdsChestIconKey));
        TryDisableTimer();
    }

    private void TryDisableTimer()
    {
        _adsTimer?.Stop();
        _adsTimer = null;
    }

    private void ShowAds(ShopProductViewModel row)
    {
        // A press at 10.0 seconds blocks others until 11.0, so one at 10.6 is ignored and does not
        // extend the wait.
        if (clock.RealTime >= _throttleEndTime)
        {
            _throttleEndTime = clock.RealTime + OpenCaseThrottleTimeout;
            adWrapper.Watch(row.WatchAdButton, AdPlacement, () => OnAdsWatched(row), invokeFailAction: false);
        }
    }

    private void OnAdsWatched(ShopProductViewModel row)
    {
        // The chest is looked up again after the ad; if no free product is left, nothing is bought
        // and no cooldown starts.
        if (CashProducts.FirstOrDefault(static product => product.Price.IsZero) is not { } chest)
        {
            return;
        }

        offerService.Buy(chest.OfferId);
        StartCooldown();
        row.ProductIcon.Value = assetDatabase.GetSprite(chest.ContentPreviewId);
        // No countdown starts here, because the shop closes next; the following Enable starts it.
        row.IsCollected.Value = true;
        CollectCashResource(CashOf(chest) ?? 0);
    }

    private void CollectCashResource(int cash)
    {
        // Closing first leads to Disable, which lets time run again before the coins fly.
        BackClick();
        flights.FlyCash(cash, _viewModel.CashSpawnAnchor.Value);
    }
}
