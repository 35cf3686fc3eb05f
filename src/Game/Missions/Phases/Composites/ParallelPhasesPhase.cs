namespace Skyline.Missions.Phases.Composites;

/// <summary>Phases that run at the same time until all have completed.</summary>
public sealed class ParallelPhasesPhaseConfig(params IEnumerable<IPhaseConfig> configs) : IPhaseConfig
{
    public IReadOnlyList<IPhaseConfig> Sequence { get; } = [.. configs];
}

/// <summary>Runs all its children at once and completes with the last of them.</summary>
public sealed class ParallelPhasesPhase : CompositePhase<ParallelPhasesPhaseConfig>
{
    private readonly ConcurrentPhases _running;
    private int _completed;

    public ParallelPhasesPhase(ParallelPhasesPhaseConfig config, IPhaseFactory phaseFactory) : base(config, config.Sequence, phaseFactory)
    {
        _running = new ConcurrentPhases(Children, OnChildComplete);
    }

    protected override void OnEnter()
    {
        WatchProgress();
        _completed = 0;
        if (Children.Count == 0)
        {
            CompletePhase();
            return;
        }

        _running.Start();
    }

    protected override void StopChildren() => _running.ExitAll();

    private void OnChildComplete()
    {
        if (++_completed == Children.Count)
        {
            CompletePhase();
        }
    }
}
