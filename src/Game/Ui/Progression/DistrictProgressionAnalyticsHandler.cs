using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Districts;
using Skyline.Services.Reporting;

namespace Skyline.Ui.Progression;

/// <summary>Reports the levels reached and the rewards collected in districts.</summary>
public sealed class DistrictProgressionAnalyticsHandler(SignalBus signalBus) : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signalBus.Subscribe<DistrictProgressionLevelChangedSignal>(DistrictProgressionLevelChanged).AddTo(_subscriptions);
        signalBus.Subscribe<DistrictProgressionRewardCollectedSignal>(DistrictProgressionRewardClaimed).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private static void DistrictProgressionLevelChanged(DistrictProgressionLevelChangedSignal signal) =>
        Analytics.ProgressionLevelAchieved(signal.DistrictId, signal.NewLevel);

    private static void DistrictProgressionRewardClaimed(DistrictProgressionRewardCollectedSignal signal) =>
        Analytics.ProgressionRewardClaimed(signal.DistrictId, signal.Level, AnalyticUtility.GetRewardString(signal.Reward));
}
