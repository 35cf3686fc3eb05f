using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;
using Skyline.Services.Badges;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Rewards.Flight;
using Skyline.Units.Services;

namespace Skyline.Ui.Rewards.Daily;

/// <summary>Runs the daily rewards popup, in which each reward costs a rewarded ad. The game is paused while it is open.</summary>
public sealed class DailyRewardsViewMediator(
    DailyRewardsController controller, IVisualNotificationsService notifications, IUINavigator navigator,
    IWindowModelsFactory windowModelsFactory, ResourceFlights flights, RewardedAdProcessingUiWrapper adWrapper,
    IContentItemViewModelFactory itemFactory, ITimeScaleService timeScaleService, IViewNavigationTrackingService tracking)
    : ViewNavigationTrackingMediator(tracking), IInitialize
{
    private const string AdPlacement = "DailyRewards";

    private DailyRewardsViewModel _viewModel = null!;
    private bool _isOpen;

    private List<DailyRewardsItemViewModel> Steps => _viewModel.DailyRewardsItemViewModels;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<DailyRewardsViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
        _viewModel.Back.AddListener(() => navigator.Back());
        _viewModel.UpdateTimer.AddListener(() => _viewModel.RefreshTimer.Value = controller.RefreshTimer.RemainingTime);
    }

    public override void Enable()
    {
        if (_isOpen)
        {
            return;
        }

        _isOpen = true;
        base.Enable();
        timeScaleService.SetTimeScale(0f);
        _viewModel.Show.Execute(null);
        controller.RewardReset += Fill;
        Fill();
    }

    public override void Disable()
    {
        if (!_isOpen)
        {
            return;
        }

        _isOpen = false;
        base.Disable();
        timeScaleService.ResetTimeScale();
        controller.RewardReset -= Fill;
        notifications.SetAmount(VisualNotificationsList.DailyRewardReset, 0);
        adWrapper.Dispose(invokeFailAction: true);
    }

    private void Fill()
    {
        Steps.Clear();
        foreach (var reward in controller.Rewards)
        {
            var step = new DailyRewardsItemViewModel(itemFactory.CreateItemViewModel(reward));
            step.Claim.AddListener(pressed => adWrapper.Watch(pressed.WatchAdButton, AdPlacement, Claim));
            Steps.Add(step);
        }

        UpdateStates();
        _viewModel.Refresh.Execute();
    }

    private void UpdateStates()
    {
        foreach (var (index, step) in Steps.Index())
        {
            step.ItemState.Value = (index - controller.ClaimedCount) switch
            {
                < 0 => DailyRewardsItemViewModel.State.Completed,
                0 => DailyRewardsItemViewModel.State.Current,
                _ => DailyRewardsItemViewModel.State.Locked,
            };
        }
    }

    private void Claim()
    {
        var reward = controller.Claim();
        UpdateStates();

        // Not the pressed step: a new day may have replaced it during the ad.
        var source = Steps[controller.ClaimedCount - 1].ContentItemViewModel.ViewTransform.Value;
        if (reward.Content is ResourceContent { Resource: Cash cash })
        {
            flights.FlyCash(cash.Amount, source);
        }
        else if (reward.Content is ResourceContent { Resource: CharacterShards shards })
        {
            flights.Fly(shards, source);
        }
    }
}
