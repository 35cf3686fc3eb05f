/*
 * Prepares the cases when the window is shown and pays out their prizes. Initialize connects
 * Enable and Disable to the view model; Enable resets the window and creates one case per prize,
 * without telling a case what it holds. A press arrives in OnClick, which opens a free case
 * directly and sends the others through the ad wrapper; both ways end in Open. The count in
 * _openedCases links the two sides, because it selects the prize to collect.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Features.Campaign;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Ui.Rewards.Cases;

/// <summary>Runs the cases after a mission: the first is free, the others cost an ad. Prizes go by the order of opening.</summary>
public sealed class LevelRewardsCasesViewMediator(
    IWindowModelsFactory windowModelsFactory, FinishedMission mission, LevelRewardsPresenter presenter,
    ICampaignProgressProvider campaignProgressProvider, ICampaignService campaignService, ISideMissionProgressService sideMissionService,
    ISideMissionProgressProvider sideMissionProgressProvider, RewardedAdProcessingUiWrapper adWrapper, Clock clock,
    IViewNavigationTrackingService tracking) : ViewNavigationTrackingMediator(tracking), IInitialize
{
    private const double OpenCaseThrottleTimeout = 1;

    private LevelRewardsCasesViewModel _viewModel = null!;
    private int _openedCases;
    private double _throttleEndTime;

    /// <summary>
    /// Gives "BossCases" or "Cases" in the campaign and "Cases_SideMission" elsewhere, as only
    /// campaign missions set IsBoss.
    /// </summary>
    private string Placement => (_viewModel.IsBoss.Value ? "BossCases" : "Cases") + (mission.IsCampaign ? "" : "_SideMission");

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<LevelRewardsCasesViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
    }

    public override void Enable()
    {
        base.Enable();
        _openedCases = 0;
        _viewModel.Cases.Clear();
        _viewModel.ClearCases.Execute();
        presenter.Open(_viewModel);
        var rewards = mission.IsCampaign
            ? campaignProgressProvider.Get().LastCasesReward
            : sideMissionProgressProvider.Get().LastCasesReward;
        presenter.CountCash(_viewModel, mission.CashReward, source: null, hidesRest: rewards.Count > 0);
        // Set before the loop below, where each case copies it.
        _viewModel.IsBoss.Value = mission.IsCampaign && campaignProgressProvider.Get().IsLastCompletedLevelBoss;
        // DefaultIfEmpty makes this 0 when there are no prizes, where Max alone would throw.
        _viewModel.BestCaseReward.Value = rewards.Select(static reward => FinishedMission.CashIn(reward.Content)).DefaultIfEmpty().Max();
        foreach (var _ in rewards)
        {
            var item = new LevelRewardsCaseViewModel { IsBoss = { Value = _viewModel.IsBoss.Value } };
            item.Click.AddListener(OnClick);
            _viewModel.Cases.Add(item);
        }

        // Without cases there is no pick that could bring up the close button.
        if (rewards.Count == 0)
        {
            _viewModel.ShowCloseButton.Execute();
        }
    }

    public override void Disable()
    {
        base.Disable();
        // A request still loading is reported as interrupted, and its late result can no longer
        // open a case.
        adWrapper.Dispose(invokeFailAction: true);
    }

    private void OnClick(LevelRewardsCaseViewModel item)
    {
        _viewModel.ShowCloseButton.Execute();
        if (item.IsFree.Value)
        {
            Open(item);
        }
        else if (clock.RealTime >= _throttleEndTime)
        {
            _throttleEndTime = clock.RealTime + OpenCaseThrottleTimeout;
            adWrapper.Watch(item.WatchAdButton, Placement, () => Open(item), invokeFailAction: false);
        }
    }

    private void Open(LevelRewardsCaseViewModel item)
    {
        // The prize depends on how many cases were opened before: if the third case is picked
        // first, it still yields prize 0.
        var reward = mission.IsCampaign
            ? campaignService.CollectLastCaseReward(_openedCases)
            : sideMissionService.CollectLastCaseReward(_openedCases);
        _openedCases++;
        item.Amount.Value = FinishedMission.CashIn(reward.Content);
        item.IsCollected.Value = true;
        // Includes the case just opened, whose collected look no longer shows a price.
        foreach (var other in _viewModel.Cases)
        {
            other.IsFree.Value = false;
        }

        presenter.CountCash(_viewModel, item.Amount.Value, item.Transform.Value);
    }
}
