using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Guidance.Tutorials;
using Skyline.Presentation.Input;
using Skyline.Services.Device;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Gifts;
using Skyline.Ui.Heroes;
using Skyline.Ui.Hud.Squad;
using Skyline.Ui.Rewards.Daily;
using Skyline.Ui.Settings;
using Skyline.Ui.Shop;
using Skyline.Utilities;

namespace Skyline.Ui.Hud.Battle;

/// <summary>Runs the battle screen: the pointer capture, its panels and its menu buttons.</summary>
public sealed class BattleScreenViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IUINavigator navigator,
    IPopupProvider popupProvider,
    IPerformanceService performanceService,
    SignalBus signalBus,
    HeroSquadViewMediator heroSquadViewMediator,
    PlayerStatusPresenter playerStatus,
    ProgressionButtonPresenter progressionButton,
    GiftButtonPresenter giftButton,
    Runtime runtime,
    IInputFocus inputFocus,
    KeyboardInputConfig bindings,
    TutorialController tutorials,
    IViewNavigationTrackingService tracking) : ViewNavigationTrackingMediator(tracking), INeedInitialize, ITick
{
    private readonly PointerToggle _pointerToggle = new(runtime, inputFocus, bindings, tutorials);
    private readonly DisposableGroup _subscriptions = new();
    private BattleScreenViewModel _battleViewModel = null!;
    private bool _isEnabled;

    /// <summary>
    /// A mission that is restarted goes on under the fade, and may ask for the HUD. A pause from there would leave the screen black.
    /// </summary>
    private bool IsCovered => runtime.Scenes.Find<FadePopupView>() is { IsCovering: true };

    public void Initialize()
    {
        _battleViewModel = windowModelsFactory.Build<BattleScreenViewModel>(asSingle: true);
        _battleViewModel.TryShow.AddListener(_ => Enable());
        _battleViewModel.Hide.AddListener(_ => Disable());
        _battleViewModel.Progressions.AddListener(progressionButton.OpenScreen);
        _battleViewModel.OpenSettings.AddListener(OpenSettings);
        _battleViewModel.OpenSkills.AddListener(() => navigator.Show<SkillsScreenViewModel>());
        _battleViewModel.OpenCashShop.AddListener(OpenCashShop);
        _battleViewModel.OpenDailyRewards.AddListener(OpenDailyRewards);
    }

    public override void Enable()
    {
        if (_isEnabled || IsCovered)
        {
            return;
        }

        base.Enable();
        heroSquadViewMediator.Enable();
        _isEnabled = true;
        _battleViewModel.Show.Execute(null);
        performanceService.SetIsBattleStarted(true);
        signalBus.Subscribe<ShowHitsDamageSignal>(HandleShowHitsDamageSignal).AddTo(_subscriptions);
        inputFocus.SetBattleScreenShown(true);
        playerStatus.Enable(_battleViewModel.PlayerHealthBarViewModel);
        progressionButton.Enable(_battleViewModel.ProgressionButtonViewModel);
        giftButton.Enable(_battleViewModel.SubscriptionRewardViewModel);
    }

    public override void Disable()
    {
        if (!_isEnabled)
        {
            return;
        }

        base.Disable();
        heroSquadViewMediator.Disable();
        _subscriptions.Dispose();
        progressionButton.Disable();
        playerStatus.Disable();
        performanceService.SetIsBattleStarted(false);
        inputFocus.SetBattleScreenShown(false);
        _isEnabled = false;
    }

    public void Tick() => _pointerToggle.Tick();

    private void OpenSettings() => navigator.Show<SettingsPopupViewModel>(asSingle: true);

    private void OpenDailyRewards() => navigator.Show<DailyRewardsViewModel>(asSingle: true);

    private void OpenCashShop() => popupProvider.Show<CashShopPopupViewModel>(null, asSingle: true);

    private void HandleShowHitsDamageSignal(ShowHitsDamageSignal signal)
    {
        var counter = _battleViewModel.HitsDamageViewModel;
        counter.CanShow.Value = true;
        counter.MaxItemsCount.SetAndNotify(signal.MaxItemsCount);
        counter.CurrentItemIndex.SetAndNotify(signal.CurrentItemIndex);
        counter.DamageMultiplier.SetAndNotify(signal.DamageMultiplier);
    }
}
