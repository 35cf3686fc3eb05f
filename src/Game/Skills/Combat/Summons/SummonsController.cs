using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;

namespace Skyline.Skills.Combat.Summons;

/// <summary>Removes all summons when a mission starts over.</summary>
public sealed class SummonsController(SignalBus signalBus, ISummonsManager summonsManager) : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signalBus.Subscribe<MissionRestartSignal>(DestroySummons).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionReloadSceneSignal>(DestroySummons).AddTo(_subscriptions);
        signalBus.Subscribe<RevivePlayerFailSignal>(DestroySummons).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void DestroySummons<TSignal>(TSignal signal) => summonsManager.DestroyAll();
}
