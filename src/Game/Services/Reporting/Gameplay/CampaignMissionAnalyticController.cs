using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Configuration.Monitoring;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Current;
using Skyline.Services.Reporting.FrameRates;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Battle;

namespace Skyline.Services.Reporting.Gameplay;

/// <summary>Reports the attempts at campaign missions, with their frame rates.</summary>
public sealed class CampaignMissionAnalyticController(
    SignalBus signalBus,
    ILevelAnalyticService levelAnalytics,
    IPerformanceTrackingMonitor monitor,
    ICampaignMissionLoopProvider campaignLoops,
    ICurrentMissionLoopProvider currentLoops,
    ICampaignLevelProvider campaignLevels,
    IInternalStatsProvider stats,
    IGoodPerformanceDetectedEventConfiguration goodPerformance,
    IUINavigator navigator) : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    private int _attempt;

    public void Initialize()
    {
        signalBus.Subscribe<StartMissionAnalyticsSignal>(OnStarted).AddTo(_subscriptions);
        signalBus.Subscribe<AnalyticEventSignal>(OnEvent).AddTo(_subscriptions);
        signalBus.Subscribe<RevivePlayerFailSignal>(OnPlayerDead).AddTo(_subscriptions);
        signalBus.Subscribe<StopMissionAnalyticsSignal>(OnCompleted).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void OnStarted()
    {
        if (_attempt++ == 0)
        {
            monitor.StartTracking(PerformanceTrackingMonitor.CampaignTracker);
        }

        levelAnalytics.SendLevelEvent(LevelPlayAction.Start, "", _attempt);
        navigator.Show<BattleScreenViewModel>();
    }

    private void OnEvent(AnalyticEventSignal signal)
    {
        if (signal.Action == LevelPlayAction.Start)
        {
            currentLoops.CurrentMissionLoop?.RestartTimer();
        }

        levelAnalytics.SendLevelEvent(signal.Action, signal.Reason, _attempt);
    }

    private void OnPlayerDead()
    {
        if (campaignLoops.CurrentMissionLoop is not null)
        {
            StorePerformance(LevelPlayAction.Fail, "PlayerDead");
        }
    }

    private void OnCompleted()
    {
        StorePerformance(LevelPlayAction.Complete, "");
        _attempt = 0;
    }

    private void StorePerformance(LevelPlayAction action, string reason)
    {
        var data = monitor.StopTracking(PerformanceTrackingMonitor.CampaignTracker);
        levelAnalytics.SendLevelEvent(action, reason, _attempt, data);
        var level = campaignLevels.CurrentLevel;
        stats.AddSlowFrameRatio(level, data.SlowFrameRatio);
        if (level == goodPerformance.CampaignLevel && stats.GetAvgSlowFrameRatio(level) <= goodPerformance.SlowFrameRatioMax)
        {
            Analytics.GoodPerformanceDetected();
        }
    }
}
