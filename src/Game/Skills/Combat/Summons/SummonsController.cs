using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;

namespace Skyline.Skills.Combat.Summons;

/// <summary>Removes all summons when a mission starts over.</summary>
public sealed class SummonsController(SignalBus signalBus, ISummonsManager summonsManager) : IInitialize, IDisposable
{
    public void Initialize()
    {
        signalBus.Subscribe<MissionRestartSignal>(DestroySummons);
        signalBus.Subscribe<CampaignMissionReloadSceneSignal>(DestroySummons);
        signalBus.Subscribe<RevivePlayerFailSignal>(DestroySummons);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<MissionRestartSignal>(DestroySummons);
        signalBus.Unsubscribe<CampaignMissionReloadSceneSignal>(DestroySummons);
        signalBus.Unsubscribe<RevivePlayerFailSignal>(DestroySummons);
    }

    private void DestroySummons<TSignal>(TSignal signal) => summonsManager.DestroyAll();
}
