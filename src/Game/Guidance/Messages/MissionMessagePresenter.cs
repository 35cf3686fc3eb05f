using System.Collections;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Types;
using Skyline.Services.Audio;
using Skyline.Ui.Hud;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Randomness;

namespace Skyline.Guidance.Messages;

/// <inheritdoc cref="IMissionMessagePresenter"/>
public sealed class MissionMessagePresenter(
    IMissionMessageConfigurations configurations, ICurrentMissionInfoProvider currentMissionInfoProvider, SignalBus signalBus)
    : IMissionMessagePresenter, IInitialize, IDisposable
{
    private readonly CoroutineContainer _showMessageRoutine = new();

    public event Action? OnMessageShow;

    public event Action? OnMessageHide;

    public void Initialize()
    {
        signalBus.Subscribe<ShowMissionMessageSignal>(OnShowMissionMessage);
        signalBus.Subscribe<ShowMissionNarrativeSignal>(ShowMissionNarrative);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<ShowMissionMessageSignal>(OnShowMissionMessage);
        signalBus.Unsubscribe<ShowMissionNarrativeSignal>(ShowMissionNarrative);
        _showMessageRoutine.Stop();
    }

    public void TryShowMessage(MessageMissionNarrativeConfig config)
    {
        var random = RandomServiceProvider.GetDefault();
        if (config.MessageCategorySet.SelectRandom(random) is not { } category)
        {
            ShowMissionName(config.MissionNameId);
            return;
        }

        var message = configurations.GetRandom(category, random);
        _showMessageRoutine.Start(ShowMissionMessage(message, config.MissionNameId));
        if (!string.IsNullOrEmpty(message.AudioKey))
        {
            GlobalAudioPlayer.PlaySFX(message.AudioKey);
        }
    }

    private void OnShowMissionMessage()
    {
        if (currentMissionInfoProvider.CurrentMissionInfo is { ShowMissionNarrativeOnStart: true })
        {
            ShowMissionNarrative();
        }
    }

    private void ShowMissionNarrative()
    {
        if (currentMissionInfoProvider.CurrentMissionInfo?.StartMissionNarrative
            is MessageMissionNarrativeConfig { MessageCategorySet.Count: > 0 } config)
        {
            TryShowMessage(config);
        }
    }

    private IEnumerator ShowMissionMessage(MessageData message, MessageId missionNameId)
    {
        OnMessageShow?.Invoke();
        signalBus.Fire(new WalkieTalkieMessageSignal(message.Author, message.Message, configurations.WalkieTalkieShowTime));
        yield return Wait.Seconds(configurations.WalkieTalkieShowTime);
        OnMessageHide?.Invoke();
        ShowMissionName(missionNameId);
    }

    private void ShowMissionName(MessageId messageId) =>
        signalBus.Fire(new ShowMissionInJournalSignal(configurations.GetMessage(messageId).Message, configurations.MissionTaskShowTime));
}
