using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Districts;
using Skyline.Presentation.Input;
using Skyline.Services.Scenes;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Progression.LevelUp;
using Skyline.Utilities;
using Skyline.Utilities.Haptics;
using Skyline.World.FreePlay;

namespace Skyline.Ui.Progression.Toast;

/// <summary>Plays the queued experience gains one after another, and has a level-up announced.</summary>
public sealed class ProgressionExperienceNotificationViewMediator(
    IWindowModelsFactory windowModelsFactory,
    TaskPump tasks,
    SignalBus signalBus,
    IAssetDatabase assets,
    IPopupProvider popupProvider,
    IDistrictProgressionProvider progressionProvider,
    IProgressionExperienceNotificationQueue queue,
    LevelUpAnnouncer levelUps,
    IFreePlayStatusProvider freePlay,
    IFreePlayStatusConfiguration freePlayConfiguration,
    ISceneService sceneService,
    IInputFocus inputFocus) : IViewMediator, INeedInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    private DistrictProgressionExperienceNotificationViewModel _viewModel = null!;

    /// <summary>The gain that is playing, if any.</summary>
    private ProgressionProgressSnapshot? _snapshot;
    private bool _hasLevelUp;

    private bool CanInterrupt => inputFocus.IsPlaying
        && (freePlay.IsFreePlay || !freePlayConfiguration.FreePlayScenes.Contains(sceneService.CurrentSceneId));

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

    private void OnShowExperience() => tasks.Run(ShowExperience(), "Showing gained experience");

    private void OnHidden()
    {
        _snapshot = null;
        InFreePlay(TryStartNext);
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
        if (_snapshot is not null)
        {
            return;
        }

        do
        {
            if (!queue.TryDequeueSnapshot(out _snapshot))
            {
                return;
            }
        }
        while (levelUps.HasAnnounced(_snapshot));

        var snapshot = _snapshot;
        var (before, after) = (snapshot.Before, snapshot.After);
        popupProvider.Show<DistrictProgressionExperienceNotificationViewModel>();
        SetTheme(progressionProvider.GetProgression(snapshot.DistrictId));
        _hasLevelUp = before.Level < after.Level;
        _viewModel.TotalExperienceGained.Value = snapshot.ExperienceDifference;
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
        _viewModel.TitleKey.SetAndNotify(progression.DistrictInfo.LocalizedNameKey);
    }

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

    private void AnnounceLevelUp()
    {
        _viewModel.ShowLevelUpAnimation.Execute(_snapshot!.After.Level);
        signalBus.Fire(new HighlightProgressionButtonSignal());
        levelUps.AnnounceInQuiet();
    }

    private void OnLevelUpShown()
    {
        _hasLevelUp = false;
        if (_snapshot!.After is { ExperienceInLevel: not 0 } after)
        {
            Fill(after, 0, after.ExperienceInLevel);
        }
        else
        {
            _viewModel.HideProgressionAnimation.Execute();
        }
    }

    /// <summary>Fights, results, fades and cutscenes don't pause the game, and the toast must not break into them.</summary>
    private void InFreePlay(Action action)
    {
        tasks.Run(Run(), "Going on with the experience toast");

        async Task Run()
        {
            if (!CanInterrupt)
            {
                await tasks.Until(() => CanInterrupt);
            }

            action();
        }
    }
}
