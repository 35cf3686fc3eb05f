using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Economy;
using Skyline.Presentation.Input;
using Skyline.Services.Ads;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Rewards.Flight;
using Skyline.Utilities;
using Skyline.World.FreePlay;

namespace Skyline.Ui.Rewards.InstantMoney;

/// <summary>Brings the alarm clock up during free play, a random cooldown after the last clock or rewarded ad.</summary>
public sealed class InstantMoneyViewMediator(
    IWindowModelsFactory windowModelsFactory, IInstantMoneyConfiguration configuration, IFreePlayStatusProvider freePlay,
    IAdsService adsService, RewardedAdProcessingUiWrapper adWrapper, IInventoryService inventoryService, ResourceFlights flights,
    IInputFocus inputFocus, Clock clock) : INeedInitialize, ITick
{
    private const string AdPlacement = "InstantMoney";

    private InstantMoneyViewModel? _viewModel;
    private double _cooldownExpireTime;
    private bool _isFirstCooldownStarted;
    private bool _isOffered;

    public void Initialize()
    {
        if (!configuration.IsEnabled)
        {
            return;
        }

        var viewModel = _viewModel = windowModelsFactory.Build<InstantMoneyViewModel>(asSingle: true);
        viewModel.TryShow.AddListener(_ => viewModel.Show.Execute(null));
        viewModel.AnimationCompleted.AddListener(OnAnimationCompleted);
        viewModel.TryShowAds.AddListener(() => adWrapper.Watch(viewModel.WatchAdButton, AdPlacement, Collect, invokeFailAction: false));
        adsService.OnRewardedCompleted += StartCooldown;
    }

    public void Tick()
    {
        if (_viewModel is null || clock.TimeScale == 0f)
        {
            return;
        }

        if (!freePlay.IsFreePlay || !inputFocus.IsPlaying)
        {
            _viewModel.HideAnimation.Execute();
        }
        else if (!_isFirstCooldownStarted)
        {
            _isFirstCooldownStarted = true;
            StartCooldown();
        }
        else if (!_isOffered && clock.GameTime > _cooldownExpireTime)
        {
            _isOffered = true;
            _viewModel.CashReward = configuration.CashReward;
            _viewModel.CollectRewardTime = configuration.CollectRewardTime;
            _viewModel.ShowAnimation.Execute();
            Analytics.InstantMoneyStart();
        }
    }

    private void StartCooldown() => _cooldownExpireTime = clock.GameTime + configuration.GetNextCooldownTime();

    private void OnAnimationCompleted()
    {
        _isOffered = false;
        StartCooldown();
    }

    private void Collect()
    {
        inventoryService.AddCash(new Cash(configuration.CashReward));
        flights.FlyCash(configuration.CashReward, _viewModel!.WatchAdButton.ViewTransform.Value);
        _viewModel.HideAnimation.Execute();
    }
}
