using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;

namespace Skyline.Units.Services;

/// <summary>Ends a combo with the mission.</summary>
public sealed class ComboMeterController(SignalBus signalBus, IComboMeterInfoProvider comboMeterInfoProvider) : IInitialize, IDisposable
{
    public void Initialize() => signalBus.Subscribe<CampaignMissionCompleteStartSignal>(comboMeterInfoProvider.OnLevelComplete);

    public void Dispose() => signalBus.Unsubscribe<CampaignMissionCompleteStartSignal>(comboMeterInfoProvider.OnLevelComplete);
}
