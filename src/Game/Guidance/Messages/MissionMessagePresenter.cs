using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Coroutines;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Types;
using Skyline.Presentation.Input;
using Skyline.Services.Audio;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Units.Player;
using Skyline.Units.States;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Randomness;
using Skyline.World.Interaction;

namespace Skyline.Guidance.Messages;

/// <inheritdoc cref="IMissionMessagePresenter"/>
public sealed class MissionMessagePresenter(
    IMissionMessageConfigurations configurations,
    ICurrentMissionInfoProvider currentMissionInfoProvider,
    IInputFocus inputFocus,
    IPlayerProvider playerProvider,
    IWindowProvider windowProvider,
    SignalBus signalBus) : IMissionMessagePresenter, IInitialize, IDisposable
{
    private readonly CoroutineContainer _showMessageRoutine = new();
    private readonly CoroutineContainer _showMissionNameRoutine = new();
    private readonly DisposableGroup _subscriptions = new();
    private bool _hasTalked;

    public event Action? OnMessageShow;

    public event Action? OnMessageHide;

    public bool IsShowing => _showMessageRoutine.IsPlaying;

    /// <summary>False in a menu, a talk and a cutscene.</summary>
    private bool HasHud => inputFocus.IsPlaying && playerProvider.Player is { State.Control: UnitControl.Player };

    public void Initialize()
    {
        signalBus.Subscribe<ShowMissionMessageSignal>(OnShowMissionMessage).AddTo(_subscriptions);
        signalBus.Subscribe<ShowMissionNarrativeSignal>(ShowMissionNarrative).AddTo(_subscriptions);
        signalBus.Subscribe<CampaignStateChangedSignal>(OnCampaignStateChanged).AddTo(_subscriptions);
        signalBus.Subscribe<InteractionWithObjectSignal>(OnInteraction).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        Stop();
    }

    public void TryShowMessage(MessageMissionNarrativeConfig config)
    {
        var random = RandomServiceProvider.GetDefault();
        if (config.MessageCategorySet.SelectRandom(random) is { } category)
        {
            _showMessageRoutine.Start(ShowMissionMessage(configurations.GetRandom(category, random), config.MissionNameId));
        }
        else
        {
            ShowMissionName(config.MissionNameId);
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

    private void OnCampaignStateChanged(CampaignStateChangedSignal signal)
    {
        if (signal.State == BattleLoopState.Ended)
        {
            Stop();
        }
    }

    /// <summary>
    /// A call that has sent the player to somebody is over once he has talked with them, whatever he answers. Those who only have a side
    /// mission to offer aren't units.
    /// </summary>
    private void OnInteraction(InteractionWithObjectSignal signal)
    {
        if (signal is { InteractableObject: UnitInteractionController, State: InteractionState.Begin } && IsShowing)
        {
            _hasTalked = true;
            windowProvider.GetPopup<DialoguePopupViewModel>(asSingle: true).HideMessage.Execute();
        }
    }

    private void Stop()
    {
        _showMessageRoutine.Stop();
        _showMissionNameRoutine.Stop();
    }

    private IEnumerator ShowMissionMessage(MessageData message, MessageId missionNameId)
    {
        _hasTalked = false;
        if (!HasHud)
        {
            yield return Wait.Until(() => HasHud);
        }

        if (!string.IsNullOrEmpty(message.AudioKey))
        {
            GlobalAudioPlayer.PlaySFX(message.AudioKey);
        }

        OnMessageShow?.Invoke();
        yield return ShowFor(
            configurations.WalkieTalkieShowTime, duration => new WalkieTalkieMessageSignal(message.Author, message.Message, duration),
            isOver: () => _hasTalked && HasHud);
        OnMessageHide?.Invoke();
        ShowMissionName(missionNameId);
    }

    private void ShowMissionName(MessageId messageId)
    {
        var name = configurations.GetMessage(messageId).Message;
        _showMissionNameRoutine.Start(
            ShowFor(configurations.MissionTaskShowTime, duration => new ShowMissionInJournalSignal(name, duration)));
    }

    /// <summary>The time stands still while the HUD is hidden, as during a talk that opens by itself: nobody could read then.</summary>
    private IEnumerator ShowFor<T>(float seconds, Func<float, T> createSignal, Func<bool>? isOver = null) where T : struct
    {
        var clock = Runtime.Current.Clock;
        for (var isShown = false; seconds > 0f && isOver?.Invoke() != true; seconds -= isShown ? clock.FrameTime : 0f)
        {
            if (!isShown && HasHud)
            {
                isShown = true;
                signalBus.Fire(createSignal(seconds));
            }

            yield return null;

            // A pause stops the message too.
            isShown &= inputFocus.IsPlaying || clock.FrameTime == 0f;
        }
    }
}
