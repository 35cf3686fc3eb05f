using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Districts;
using Skyline.Services.Reporting;

namespace Skyline.Ui.Progression;

/// <summary>Reports the levels reached and the rewards collected in districts.</summary>
public sealed class DistrictProgressionAnalyticsHandler(SignalBus signalBus) : IInitialize, IDisposable
{
    public void Initialize()
    {
        signalBus.Subscribe<DistrictProgressionLevelChangedSignal>(DistrictProgressionLevelChanged);
        signalBus.Subscribe<DistrictProgressionRewardCollectedSignal>(DistrictProgressionRewardClaimed);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<DistrictProgressionLevelChangedSignal>(DistrictProgressionLevelChanged);
        signalBus.Unsubscribe<DistrictProgressionRewardCollectedSignal>(DistrictProgressionRewardClaimed);
    }

    private static void DistrictProgressionLevelChanged(DistrictProgressionLevelChangedSignal signal) =>
        Analytics.ProgressionLevelAchieved(signal.DistrictId, signal.NewLevel);

    private static void DistrictProgressionRewardClaimed(DistrictProgressionRewardCollectedSignal signal) =>
        Analytics.ProgressionRewardClaimed(signal.DistrictId, signal.Level, AnalyticUtility.GetRewardString(signal.Reward));
}
