using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Districts.Counters;
using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts;

/// <summary>Levels reached with experience from counted actions. Each gives one reward; rewards are collected in order.</summary>
public abstract class Progression(
    ProgressionState state, IProgressionConfiguration progressionConfiguration, ICampaignLevelProvider campaignLevelProvider)
{
    private readonly ProgressionState _state = AssertUtils.Required(state);
    private readonly IProgressionConfiguration _progressionConfiguration = AssertUtils.Required(progressionConfiguration);
    private readonly ICampaignLevelProvider _campaignLevelProvider = AssertUtils.Required(campaignLevelProvider);

    public int Experience => _state.Experience;

    public int MaxExperience => _progressionConfiguration.GetMaxExperience(Config);

    public ProgressionLevelInfo LevelInfo => GetLevelInfo(Experience);

    /// <summary>Whether actions earn experience yet. They are counted either way.</summary>
    public bool IsUnlocked => _campaignLevelProvider.CurrentLevel >= Config.CampaignLevelRequiredForUnlock;

    public IReadOnlyList<IProgressionCounterInfo> AllCounters => ProgressionCounters;

    public IReadOnlyList<IProgressionRewardInfo> AllRewards => _progressionConfiguration.GetAllRewards(Config);

    public IReadOnlyList<IProgressionRewardInfo> HighlightedRewards => [.. AllRewards.Where(reward => reward.IsHighlighted)];

    public IReadOnlyList<ProgressionState.CollectRewardLogEntry> CollectedRewardsLog => _state.CollectedRewardsLog;

    public int LastCollectedRewardLevel => _state.CollectedRewardsLog.LastOrDefault()?.RewardLevel ?? 0;

    /// <summary>The level whose reward comes next.</summary>
    public int CurrentRewardLevel => LastCollectedRewardLevel + 1;

    public bool IsAllRewardsCollected => LastCollectedRewardLevel == AllRewards[^1].Level;

    public IProgressionRewardInfo CurrentReward => IsAllRewardsCollected
        ? throw new InvalidOperationException("Can't get current reward. All rewards has been collected.")
        : AllRewards.First(reward => reward.Level == CurrentRewardLevel);

    public bool IsCurrentRewardNeededWatchAd => CurrentReward.IsAdWatch;

    public bool CanCollectCurrentReward => CurrentRewardLevel <= LevelInfo.Level && !IsAllRewardsCollected;

    /// <summary>Whether the player has seen the progression's screen.</summary>
    public bool ProgressionScreenShown => _state.ProgressionScreenShown;

    protected abstract IReadOnlyList<IProgressionCounter> ProgressionCounters { get; }

    protected abstract ProgressionConfig Config { get; }

    public ProgressionLevelInfo GetLevelInfo(int experience) => _progressionConfiguration.GetLevelInfo(experience, Config);

    public IProgressionCounterInfo GetCounter(ProgressionCounterId counterId) =>
        AllCounters.FirstOrDefault(counter => counter.Id == counterId)
            ?? throw new InvalidOperationException($"Cannot find counter with id {counterId}");

    /// <summary>Marks the next reward as collected; the caller grants it.</summary>
    public void CollectCurrentReward(bool useAlternateReward)
    {
        if (!CanCollectCurrentReward)
        {
            throw new InvalidOperationException("Can't collect current reward now.");
        }

        _state.CollectedRewardsLog.Add(new(CurrentReward.Level, useAlternateReward));
    }

    public void ShowScreen() => _state.ProgressionScreenShown = true;

    /// <summary>Passes the metric to every counter and returns whether any counted it.</summary>
    public bool ConsumeMetric(IGameMetric metric)
    {
        AssertUtils.NotNull(metric, nameof(metric));

        var isConsumed = false;
        foreach (var counter in ProgressionCounters)
        {
            if (!counter.ConsumeMetric(metric, out var experienceEarned))
            {
                continue;
            }

            isConsumed = true;
            if (IsUnlocked)
            {
                AddExperience(experienceEarned, counter.Id);
            }
        }

        return isConsumed;
    }

    /// <summary>Adds counters that are new in the configuration.</summary>
    public void RefreshCounters()
    {
        foreach (var counter in _progressionConfiguration.GetAllCounters(Config))
        {
            if (!_state.Counters.Exists(saved => saved.Id == counter.Id))
            {
                _state.Counters.Add(new ProgressionCounterState { Id = counter.Id });
            }
        }
    }

    /// <summary>Rolls back the last collection after its grant failed.</summary>
    internal void TakeBackCollecting() => _state.CollectedRewardsLog.RemoveAt(_state.CollectedRewardsLog.Count - 1);

    protected abstract void SendProgressionCounterExperienceEarnedSignal(int experienceEarned, ProgressionCounterId progressionCounterId);

    protected abstract void SendExperienceChangedSignal(int oldExperience, int newExperience, ProgressionCounterId progressionCounterId);

    protected abstract void SendLevelChangedSignal(int oldLevel, int newLevel, ProgressionCounterId progressionCounterId);

    private void AddExperience(int experienceEarned, ProgressionCounterId counterId)
    {
        if (experienceEarned > 0)
        {
            SendProgressionCounterExperienceEarnedSignal(experienceEarned, counterId);
        }

        var (oldExperience, oldLevel) = (Experience, LevelInfo.Level);
        _state.Experience = Math.Clamp(oldExperience + experienceEarned, 0, MaxExperience);
        if (Experience != oldExperience)
        {
            SendExperienceChangedSignal(oldExperience, Experience, counterId);
        }

        if (LevelInfo.Level != oldLevel)
        {
            SendLevelChangedSignal(oldLevel, LevelInfo.Level, counterId);
        }
    }
}
