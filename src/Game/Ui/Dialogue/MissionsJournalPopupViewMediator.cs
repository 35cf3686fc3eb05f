using System.Globalization;
using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;

namespace Skyline.Ui.Dialogue;

/// <summary>Announces a mission's name with the icon and colour of its indicator.</summary>
public sealed class MissionsJournalPopupViewMediator(
    SignalBus signalBus, IWindowProvider windowProvider, IConfigProviderService configProviderService,
    IAssetDatabase assets, ICurrentMissionInfoProvider currentMissionInfoProvider) : IInitialize, IDisposable
{
    private const string MissionTypeIcon = "MissionsJournal_{0}_icon";

    private readonly DisposableGroup _subscriptions = new();
    private MissionsJournalPopupViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowProvider.GetPopup<MissionsJournalPopupViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_viewModel.Show.Execute);
        signalBus.Subscribe<ShowMissionInJournalSignal>(ShowRecord).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignMissionCompleteStartSignal>(_viewModel.HideRecord.Execute).AddTo(_subscriptions);
    }

    public void Dispose() => _subscriptions.Dispose();

    public static SpriteAssetId GetIconId(IndicatorType type) => new(string.Format(CultureInfo.InvariantCulture, MissionTypeIcon, type));

    private void ShowRecord(ShowMissionInJournalSignal signal)
    {
        // The name follows the radio message, by which time a short mission may be over.
        if (currentMissionInfoProvider.CurrentMissionInfo is { } mission
            && configProviderService.Get<IndicatorsConfig>()?.Get(mission.IndicatorType) is { } indicator)
        {
            var icon = assets.GetSprite(GetIconId(mission.IndicatorType));
            _viewModel.ShowRecord.Execute(new MissionJournalRecordDetails(icon, indicator.IconColor, signal.Name, signal.ShowDuration));
        }
    }
}
