/*
 * Connects a saved count with its configuration and offers metrics to it. ConsumeMetric checks the
 * metric's type, then FilterMetric, and only then calls ProceedProgress, which subclasses use to
 * count and to set the experience.
 */
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Districts.Counters;

/// <summary>Base class of counters, each of which counts one metric type into the saved game.</summary>
public abstract class ProgressionCounter<TMetric>(ProgressionCounterState state, IProgressionCounterConfig counterConfig)
    : IProgressionCounter
    where TMetric : IGameMetric
{
    private readonly ProgressionCounterState _state = AssertUtils.Required(state);
    private readonly IProgressionCounterConfig _counterConfig = AssertUtils.Required(counterConfig);

    public ProgressionCounterId Id => _state.Id;

    public int Current
    {
        get => _state.Current;
        // Writes straight to the saved state, so storing that state keeps the count.
        protected set => _state.Current = value;
    }

    public SpriteAssetId SpriteAssetId => _counterConfig.SpriteAssetId;

    public LocalizationId LocalizedLabelKey => _counterConfig.LocalizedLabelKey;

    public string? MaxValue => _counterConfig.MaxValue;

    public bool IsDeferredExperienceDisplay => _counterConfig.IsDeferredExperienceDisplay;

    public bool ConsumeMetric(IGameMetric gameMetrics, out int experienceReward)
    {
        // Null or a metric of another type gives false before the filter runs, so callers can
        // offer any metric to any counter.
        var isMine = gameMetrics is TMetric metric && FilterMetric(metric);
        experienceReward = isMine ? ProceedProgress((TMetric)gameMetrics) : 0;
        // Returned apart from the experience, since a counted metric may earn 0.
        return isMine;
    }

    /// <summary>
    /// Accepts every metric of the type unless a subclass narrows it.
    /// </summary>
    protected virtual bool FilterMetric(TMetric metric) => true;

    /// <summary>Counts the metric and returns the experience earned.</summary>
    protected abstract int ProceedProgress(TMetric metric);
}
