using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Guidance;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.Services.Reporting.Gameplay;

/// <inheritdoc cref="ILevelAnalyticService"/>
public sealed class LevelAnalyticService(
    Runtime runtime, SignalBus signalBus, LevelRunReader level, IHeroesSquadService squad, ICharacterProvider characters)
    : ILevelAnalyticService, INeedInitialize, IDisposable
{
    private readonly Dictionary<string, float> _heroesActiveDuration = [];
    private readonly DisposableGroup _subscriptions = new();
    private double _activityStart;
    private double _tutorialShown;

    public void Initialize()
    {
        squad.CharacterSelected += OnHeroSelected;
        signalBus.Subscribe<WebSwingTutorialSignal>(OnTutorial).AddTo(_subscriptions);
        signalBus.Subscribe<BlockingTutorialButtonSignal>(OnTutorialButton).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        squad.CharacterSelected -= OnHeroSelected;
        _subscriptions.Dispose();
    }

    public void SendLevelEvent(LevelPlayAction action, string reason, int attempt, PerformanceTrackingData? performanceTrackingData = null)
    {
        if (level.Read(attempt) is not { } run)
        {
            return;
        }

        if (action == LevelPlayAction.Start)
        {
            RestartActivity();
            Analytics.LevelStarted(run with { HeroesActivated = GetShares() });
            return;
        }

        AddActivity(squad.SelectedMember.CharacterId);
        run = run with { HeroesActivated = GetShares() };
        var heroes = characters.GetObtained();
        var outcome = new LevelOutcome
        {
            DurationMs = (int)((runtime.Clock.UnscaledTime - level.StartTime) * 1000d),
            PerformanceTrackingData = performanceTrackingData,
            Stages = level.Stages,
            Gadgets = AnalyticUtility.GetEquippedGadgets(heroes),
        };
        if (action == LevelPlayAction.Complete)
        {
            Analytics.LevelCompleted(run, outcome, AnalyticUtility.GetSelectedSkins(heroes));
        }
        else
        {
            Analytics.LevelFailed(run, outcome, reason);
        }
    }

    private static void OnTutorialButton(BlockingTutorialButtonSignal signal) =>
        Analytics.BlockingTutorialReleaseButton((int)(signal.Duration * 1000f));

    private void RestartActivity()
    {
        _heroesActiveDuration.Clear();
        foreach (var member in squad.Members)
        {
            _heroesActiveDuration[$"{member.CharacterId}"] = 0f;
        }

        _activityStart = level.StartTime;
    }

    /// <summary>A copy: a side mission reports several failures of one start, which would add seconds to shares.</summary>
    private Dictionary<string, float> GetShares()
    {
        var total = _heroesActiveDuration.Values.Sum();
        return _heroesActiveDuration.ToDictionary(static hero => hero.Key, hero => total > 0f ? hero.Value / total : 0f);
    }

    private void OnHeroSelected(CharacterId selected)
    {
        if (squad.PreviousCharacterId is { } previous)
        {
            AddActivity(previous);
        }
    }

    private void AddActivity(CharacterId hero)
    {
        var now = runtime.Clock.UnscaledTime;
        _heroesActiveDuration[$"{hero}"] = _heroesActiveDuration.GetValueOrDefault($"{hero}") + (float)(now - _activityStart);
        _activityStart = now;
    }

    private void OnTutorial(WebSwingTutorialSignal signal)
    {
        if (signal.State == TutorialState.ShowHold)
        {
            _tutorialShown = runtime.Clock.RealTime;
            Analytics.BlockingTutorial(isStart: true, 0);
        }
        else if (signal.State == TutorialState.CompleteHold)
        {
            Analytics.BlockingTutorial(isStart: false, (int)((runtime.Clock.RealTime - _tutorialShown) * 1000d));
        }
    }
}
