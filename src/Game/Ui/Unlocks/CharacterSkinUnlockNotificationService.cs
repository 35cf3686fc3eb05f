using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Time;
using Skyline.Guidance;
using Skyline.Guidance.Tutorials;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Skins;
using Skyline.Presentation.Input;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Player;
using Skyline.Units.States;
using Skyline.Utilities;

namespace Skyline.Ui.Unlocks;

/// <summary>Announces unlocked skins one at a time, except those that another window presents.</summary>
public sealed class CharacterSkinUnlockNotificationService(
    SignalBus signalBus,
    IUINavigator navigator,
    TutorialController tutorialController,
    IAssetDatabase assets,
    IHeroesSquadService squad,
    ICharacterSkinUnlockerSetProvider unlockerSetProvider,
    ICharacterSkinConfiguration skinConfiguration,
    IInputFocus inputFocus,
    IPlayerProvider playerProvider,
    Clock clock) : INeedInitialize, ITick, IDisposable
{
    /// <summary>A mission brings its buttons back a few frames after a cinematic: they would cover an open notice.</summary>
    private const double SettleTime = 0.25;

    private readonly Queue<CharacterSkinId> _skinQueue = new();
    private readonly HashSet<CharacterSkinId> _skinException = [];
    private readonly DisposableGroup _subscriptions = new();
    private double _busyAt;

    public bool IsHaveScheduleSkin => _skinQueue.Count > 0;

    public void Initialize()
    {
        signalBus.Subscribe<CharacterSkinUnlockedSignal>(AddSignalToQueue).AddTo(_subscriptions);
        signalBus.Subscribe<FreePlayTutorialEnabledSignal>(Tick).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    public void Tick()
    {
        if (!inputFocus.IsPlaying || playerProvider.Player is not { IsExist: true, IsActive: true, State.Control: UnitControl.Player })
        {
            _busyAt = clock.UnscaledTime;
        }
        else if (IsHaveScheduleSkin && clock.UnscaledTime - _busyAt >= SettleTime)
        {
            TryShowSkinNotification();
        }
    }

    public void AddToException(CharacterSkinId skinId) => _skinException.Add(skinId);

    /// <summary>Takes the next skin, and returns whether it has a notice that opened.</summary>
    public bool TryShowSkinNotification()
    {
        if (!tutorialController.IsFreePlayTutorialActive || !_skinQueue.TryDequeue(out var skinId)
            || _skinException.Contains(skinId) || unlockerSetProvider.Get().FindUnlocker(skinId) is not { } unlocker)
        {
            return false;
        }

        Show(skinId, unlocker);
        return true;
    }

    private void Show(CharacterSkinId skinId, ICharacterSkinUnlocker unlocker)
    {
        var goalUnlocker = unlocker as CharacterSkinGoalUnlocker;
        var screen = navigator.Show<UnlockSkinScreenViewModel>();
        screen.SkinId.Value = skinId;
        screen.SkinIcon.Value = assets.GetSprite(skinConfiguration.GetIconId(skinId));
        screen.WithTimer.Value = goalUnlocker is not null;
        screen.DescriptionCount = goalUnlocker?.Goal.Target ?? 0;
        screen.DescriptionKey.SetAndNotify(goalUnlocker?.GoalLocalizedDescriptionKey);
    }

    private void AddSignalToQueue(CharacterSkinUnlockedSignal signal)
    {
        foreach (var skinId in signal.CharacterSkinIds.Where(skinId => !_skinQueue.Contains(skinId)))
        {
            _skinQueue.Enqueue(skinId);
            Analytics.SkinAvailable(squad.SelectedMember.CharacterId, skinId);
        }
    }
}
