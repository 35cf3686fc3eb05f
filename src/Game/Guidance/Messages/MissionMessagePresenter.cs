using System.Collections;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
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
    /// <summary>
    /// Seconds of play before a mission's briefing. What opens by itself at the start, such as a trial, pauses the game, and so comes first
    /// instead of covering it.
    /// </summary>
    private const float StartDelay = 2.5f;

    private readonly CoroutineContainer _showMessageRoutine = new();
    private readonly DisposableGroup _subscriptions = new();

    public event Action? OnMessageShow;

    public event Action? OnMessageHide;

    public void Initialize()
    {
        signalBus.Subscribe<ShowMissionMessageSignal>(OnShowMissionMessage).AddTo(_subscriptions);
        signalBus.Subscribe<ShowMissionNarrativeSignal>(ShowMissionNarrative).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        _showMessageRoutine.Stop();
    }

    public void TryShowMessage(MessageMissionNarrativeConfig config) => Show(config, delay: 0f);

    private void OnShowMissionMessage()
    {
        if (currentMissionInfoProvider.CurrentMissionInfo is { ShowMissionNarrativeOnStart: true })
        {
            ShowNarrative(StartDelay);
        }
    }

    private void ShowMissionNarrative() => ShowNarrative(delay: 0f);

    private void ShowNarrative(float delay)
    {
        if (currentMissionInfoProvider.CurrentMissionInfo?.StartMissionNarrative
            is MessageMissionNarrativeConfig { MessageCategorySet.Count: > 0 } config)
        {
            Show(config, delay);
        }
    }

    private void Show(MessageMissionNarrativeConfig config, float delay)
    {
        var random = RandomServiceProvider.GetDefault();
        if (config.MessageCategorySet.SelectRandom(random) is { } category)
        {
            _showMessageRoutine.Start(ShowMissionMessage(configurations.GetRandom(category, random), config.MissionNameId, delay));
        }
        else
        {
            ShowMissionName(config.MissionNameId);
        }
    }

    private IEnumerator ShowMissionMessage(MessageData message, MessageId missionNameId, float delay)
    {
        yield return Wait.Seconds(delay);
        if (!string.IsNullOrEmpty(message.AudioKey))
        {
            GlobalAudioPlayer.PlaySFX(message.AudioKey);
        }

        OnMessageShow?.Invoke();
        signalBus.Fire(new WalkieTalkieMessageSignal(message.Author, message.Message, configurations.WalkieTalkieShowTime));
        yield return Wait.Seconds(configurations.WalkieTalkieShowTime);
        OnMessageHide?.Invoke();
        ShowMissionName(missionNameId);
    }

    private void ShowMissionName(MessageId messageId) =>
        signalBus.Fire(new ShowMissionInJournalSignal(configurations.GetMessage(messageId).Message, configurations.MissionTaskShowTime));
}
