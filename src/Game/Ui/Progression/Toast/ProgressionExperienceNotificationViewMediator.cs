/*
 * Plays queued experience gains as toasts, one at a time. A signal leads to TryStartNext, which
 * takes a snapshot from the queue, sets the theme and orders the first fill. The view's completion
 * commands then lead on: OnProgressShown announces a level-up or hides, OnLevelUpShown fills the
 * new level or hides, and OnHidden frees _snapshot and tries the next gain. _snapshot marks a
 * toast in progress from the dequeue until it is hidden.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Districts;
using Skyline.Presentation.Input;
using Skyline.Services.Scenes;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Progression.Announcements;
using Skyline.Ui.Progression.LevelUp;
using Skyline.Utilities;
using Skyline.Utilities.Haptics;
using Skyline.World.FreePlay;

namespace Skyline.Ui.Progression.Toast;

/// <summary>Plays the queued experience gains one after another, and hands a level-up over to its window.</summary>
public sealed class ProgressionExperienceNotificationViewMediator(
    IWindowModelsFactory windowModelsFactory,
    TaskPump tasks,
    SignalBus signalBus,
    IAssetDatabase assets,
    IPopupProvider popupProvider,
    IDistrictProgressionProvider progressionProvider,
    IProgressionExperienceNotificationQueue queue,
    IDistrictProgressionLevelUpNotifier levelUpNotifier,
    IGameStateStorage gameStateStorage,
    IFreePlayStatusProvider freePlay,
    IFreePlayStatusConfiguration freePlayConfiguration,
    ISceneService sceneService,
    IInputFocus inputFocus) : IViewMediator, INeedInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    /// <summary>
    /// Built in Initialize, which has to run before any other method that uses it.
    /// </summary>
    private DistrictProgressionExperienceNotificationViewModel _viewModel = null!;

    /// <summary>The gain that is playing, if any.</summary>
    private ProgressionProgressSnapshot? _snapshot;
    /// <summary>
    /// True from the start of a gain that raises the level until the level-up animation ends, so
    /// the first fill leads to the level-up and the second to hiding.
    /// </summary>
    private bool _hasLevelUp;

    /// <summary>
    /// Outside the configured free play scenes this is always true; within them the player must be
    /// in free play with the input focus on playing.
    /// </summary>
    private bool CanInterrupt => (freePlay.IsFreePlay && inputFocus.IsPlaying)
        || !freePlayConfiguration.FreePlayScenes.Contains(sceneService.CurrentSceneId);

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<DistrictProgressionExperienceNotificationViewModel>(asSingle: true);
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.ShowProgressionAnimationCompleted.AddListener(OnProgressShown);
        _viewModel.ShowLevelUpAnimationCompleted.AddListener(OnLevelUpShown);
        _viewModel.HideProgressionAnimationCompleted.AddListener(OnHidden);
        _viewModel.ChangeProgressionLevel.AddListener(static () => HapticPlayback.Play(HapticPreset.Success));
        signalBus.Subscribe<ShowProgressionExperienceSignal>(OnShowExperience).AddTo(_subscriptions);
    }

    /// <summary>
    /// Also answers the view model's TryShow, and shows the window just while a gain is playing, so
    /// an idle toast stays hidden.
    /// </summary>
    public void Enable()
    {
        if (_snapshot is not null)
        {
            _viewModel.Show.Execute(null);
        }
    }

    public void Disable()
    {
    }

    public void Dispose() => _subscriptions.Dispose();

    /// <summary>
    /// Tests the level reached, not the step to it: a gain within level 1 of that district passes
    /// too. Callers therefore need to know that the level went up.
    /// </summary>
    private static bool OpensBusiness(ProgressionProgressSnapshot snapshot) =>
        snapshot.After.Level == 1 && snapshot.DistrictId == DistrictId.Business;

    private void OnShowExperience() => tasks.Run(ShowExperience(), "Showing gained experience");

    private void OnHidden()
    {
        // Must be cleared before the next attempt, because TryStartNext gives up while a snapshot
        // is set.
        _snapshot = null;
        if (inputFocus.IsPlaying)
        {
            TryStartNext();
        }
        else
        {
            // Results or a talk have taken the HUD's place meanwhile.
            InFreePlay(TryStartNext);
        }
    }

    private async Task ShowExperience()
    {
        // The status is a frame old, and a mission may just have begun.
        await tasks.NextFrame();
        await tasks.NextFrame();
        InFreePlay(TryStartNext);
    }

    private void TryStartNext()
    {
        // The order matters: with a toast in progress the queue isn't touched, so the playing
        // snapshot is not overwritten. This also lets several signals wait at once, as the late
        // ones find a gain playing or the queue empty and return.
        if (_snapshot is not null || !queue.TryDequeueSnapshot(out _snapshot))
        {
            return;
        }

        var snapshot = _snapshot;
        var (before, after) = (snapshot.Before, snapshot.After);
        popupProvider.Show<DistrictProgressionExperienceNotificationViewModel>();
        SetTheme(progressionProvider.GetProgression(snapshot.DistrictId));
        _hasLevelUp = before.Level < after.Level;
        // Saves the need for the business window before the animation starts. OpenLevelUp reads it
        // again later and shows the window only if it still stands.
        if (_hasLevelUp && OpensBusiness(snapshot))
        {
            var state = gameStateStorage.Get();
            state.IsNeedShowProgressionPopup = true;
            gameStateStorage.Save(state);
        }

        _viewModel.TotalExperienceGained.Value = snapshot.ExperienceDifference;
        // Going from 80 of 100 at level 2 to 30 at level 3 fills 80 to 100 here, and
        // OnLevelUpShown then fills 0 to 30. Without a level-up the one fill runs from the old
        // experience to the new. Levels skipped in between get no fill.
        Fill(before, before.ExperienceInLevel, _hasLevelUp ? before.ExperienceForNextLevel : after.ExperienceInLevel);
    }

    private void SetTheme(DistrictProgression progression)
    {
        var look = progression.ViewInfo;
        _viewModel.DistrictIcon.Value = assets.GetSprite(progression.DistrictInfo.ActiveIconId);
        _viewModel.Background.Value = assets.GetSprite(look.ExperienceBgSpriteId);
        _viewModel.SliderBg.Value = assets.GetSprite(look.SliderBarBgSpriteId);
        _viewModel.SliderFill.Value = assets.GetSprite(look.SliderFillSpriteId);
        _viewModel.SetBarBgColor.Execute(look.SliderBgFirstColor, look.SliderBgSecondColor);
        _viewModel.SetBarFillColor.Execute(look.SliderFillFirstColor, look.SliderFillSecondColor);
        // Notifies even if the key is the same, so the title is written again when one district
        // gains twice in a row.
        _viewModel.TitleKey.SetAndNotify(progression.DistrictInfo.LocalizedNameKey);
    }

    /// <summary>
    /// The command comes last, as the view reads the four numbers while it executes.
    /// </summary>
    private void Fill(ProgressionLevelInfo level, int from, int to)
    {
        _viewModel.CurrentLevel.Value = level.Level;
        _viewModel.ExperienceForNextLevel.Value = level.ExperienceForNextLevel;
        _viewModel.CurrentLevelExperience.Value = from;
        _viewModel.CurrentLevelExperienceGained.Value = to;
        _viewModel.ShowProgressionAnimation.Execute();
    }

    private void OnProgressShown()
    {
        if (_hasLevelUp)
        {
            AnnounceLevelUp();
        }
        else
        {
            _viewModel.HideProgressionAnimation.Execute();
        }
    }

    /// <summary>
    /// The toast goes on while the window waits for free play, so the two may overlap.
    /// </summary>
    private void AnnounceLevelUp()
    {
        // A local copy for the delayed call: by then the toast may be hidden and _snapshot cleared
        // or replaced.
        var snapshot = _snapshot!;
        _viewModel.ShowLevelUpAnimation.Execute(snapshot.After.Level);
        signalBus.Fire(new HighlightProgressionButtonSignal());
        InFreePlay(() => OpenLevelUp(snapshot));
    }

    /// <summary>
    /// The first level of the business district has its own window, governed by the saved flag;
    /// other level-ups go to the notifier while the current reward can be collected.
    /// </summary>
    private void OpenLevelUp(ProgressionProgressSnapshot snapshot)
    {
        if (OpensBusiness(snapshot))
        {
            if (gameStateStorage.Get().IsNeedShowProgressionPopup)
            {
                popupProvider.Show<UnlockBusinessProgressionViewModel>();
            }
        }
        else if (progressionProvider.GetProgression(snapshot.DistrictId).CanCollectCurrentReward)
        {
            // Otherwise the player has collected it meanwhile, with that of an earlier toast.
            levelUpNotifier.Notify(snapshot.DistrictId);
        }
    }

    private void OnLevelUpShown()
    {
        // Cleared before the second fill, or its end would announce the level-up again.
        _hasLevelUp = false;
        // A gain that ends exactly on the new level, with 0 experience in it, has nothing to fill
        // and hides at once.
        if (_snapshot!.After is { ExperienceInLevel: not 0 } after)
        {
            Fill(after, 0, after.ExperienceInLevel);
        }
        else
        {
            _viewModel.HideProgressionAnimation.Execute();
        }
    }

    /// <summary>The toast and its windows must not break into fights, results, fades and cutscenes, which don't pause the game.</summary>
    private void InFreePlay(Action action)
    {
        tasks.Run(Run(), "Going on with the experience toast");

        async Task Run()
        {
            // If the condition already holds, the action runs within the caller's own call;
            // otherwise it runs later, so it must not rely on state that may change meanwhile.
            if (!CanInterrupt)
            {
                await tasks.Until(() => CanInterrupt);
            }

            action();
        }
    }
}
