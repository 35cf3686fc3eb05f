using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Missions.Flow;
using Skyline.Ui.Dialogue;
using Skyline.Units.Player;
using Skyline.Units.States;

namespace Skyline.Content.Ui.Dialogue;

/// <summary>
/// Says that a street crime is over because the hero has reached a mission or starts one again, as its marker and its gang vanish. At a
/// mission's end the results say enough.
/// </summary>
internal sealed class CrimeNotice(MissionsJournalPopupView journal, LocalizedFrase text) : Component
{
    private const float Seconds = 3f;

    private SignalBus _signalBus = null!;
    private IConfigProviderService _configs = null!;
    private IPlayerProvider _playerProvider = null!;
    private IDisposable? _subscription;

    [Inject]
    public void Construct(SignalBus signalBus, IConfigProviderService configs, IPlayerProvider playerProvider) =>
        (_signalBus, _configs, _playerProvider) = (signalBus, configs, playerProvider);

    protected override void OnEnabled() => _subscription = _signalBus.Subscribe<EncounterAnalyticSignal>(Hear);

    protected override void OnDisabled() => _subscription?.Dispose();

    private static bool MakesWay(EncounterAnalyticStatus status) => status
        is EncounterAnalyticStatus.SkipByCampaignMissionConflict or EncounterAnalyticStatus.FailByCampaignMissionConflict
        or EncounterAnalyticStatus.SkipBySideMissionConflict or EncounterAnalyticStatus.FailBySideMissionConflict;

    private void Hear(EncounterAnalyticSignal crime)
    {
        if (MakesWay(crime.Status) && _playerProvider.Player is { State.Control: UnitControl.Player }
            && _configs.Get<IndicatorsConfig>()!.Get(crime.MissionInfo.IndicatorType) is { } marker)
        {
            journal.ViewModel.ShowRecord.Execute(new MissionJournalRecordDetails(marker.Icon, marker.IconColor, text, Seconds));
        }
    }
}
