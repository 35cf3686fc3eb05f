namespace Skyline.Missions.Phases.Composites;

/// <summary>Phases that run one after another.</summary>
public sealed class SequenceOfPhasesPhaseConfig(params IEnumerable<IPhaseConfig> configs) : IPhaseConfig
{
    public IReadOnlyList<IPhaseConfig> Sequence { get; } = [.. configs];
}

/// <summary>Runs its children in order; a failed child fails the sequence but does not stop it.</summary>
public sealed class SequenceOfPhasesPhase : CompositePhase<SequenceOfPhasesPhaseConfig>
{
    private readonly PhaseCursor _cursor;

    public SequenceOfPhasesPhase(SequenceOfPhasesPhaseConfig config, IPhaseFactory phaseFactory)
        : base(config, config.Sequence, phaseFactory)
    {
        _cursor = new PhaseCursor(Children, OnChildComplete, CompletePhase);
    }

    protected override void OnEnter()
    {
        WatchProgress();
        _cursor.StartAt(0);
    }

    protected override void StopChildren() => _cursor.Stop();

    private void OnChildComplete() => _cursor.MoveNext();
}
