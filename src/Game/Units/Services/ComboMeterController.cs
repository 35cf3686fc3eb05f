using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;

namespace Skyline.Units.Services;

/// <summary>Ends a combo with the mission.</summary>
public sealed class ComboMeterController(SignalBus signalBus, IComboMeterInfoProvider comboMeterInfoProvider) : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signalBus.Subscribe<CampaignMissionCompleteStartSignal>(comboMeterInfoProvider.OnLevelComplete).AddTo(_subscriptions);
        signalBus.Subscribe<SideMissionCompletedSignal>(comboMeterInfoProvider.OnLevelComplete).AddTo(_subscriptions);
        signalBus.Subscribe<EncounterStatusChangedSignal>(OnEncounterStatusChanged).AddTo(_subscriptions);
    }

    public void Dispose() => _subscriptions.Dispose();

    private void OnEncounterStatusChanged(EncounterStatusChangedSignal signal)
    {
        if (signal.Status == EncounterStatus.Complete)
        {
            comboMeterInfoProvider.OnLevelComplete();
        }
    }
}
