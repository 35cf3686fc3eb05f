using System.Collections;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Missions.Phases.Composites;

/// <summary>Phases that run one after another.</summary>
public sealed class SequenceOfPhasesPhaseConfig(params IEnumerable<IPhaseConfig> configs) : IPhaseConfig
{
    public IReadOnlyList<IPhaseConfig> Sequence { get; } = [.. configs];
}

/// <summary>Runs its children in order; a failed child fails the sequence but does not stop it.</summary>
public sealed class SequenceOfPhasesPhase : AbstractPhase<SequenceOfPhasesPhaseConfig>
{
    private readonly IPhaseFactory _phaseFactory;
    private readonly PhaseList _children = new();
    private readonly DisposableGroup _subscriptions = new();
    private readonly PhaseCursor _cursor;

    public SequenceOfPhasesPhase(SequenceOfPhasesPhaseConfig config, IPhaseFactory phaseFactory) : base(config)
    {
        _phaseFactory = phaseFactory;
        _cursor = new PhaseCursor(_children, OnChildComplete, CompletePhase);
    }

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        _cursor.Stop();
        _subscriptions.Dispose();
        yield return _children.ClearAndRemoveAll();
    }

    protected override IEnumerator OnPrepare()
    {
        yield return Clear();
        foreach (var child in Config.Sequence)
        {
            _children.Add(_phaseFactory.Build(child));
        }

        yield return _children.PrepareAll();
    }

    protected override void OnEnter()
    {
        _children.WatchProgress(() => SetProgress(_children.WeightedProgress), _subscriptions);
        _cursor.StartAt(0);
    }

    protected override void OnExit()
    {
        _cursor.Stop();
        SetResult(_children.AllSucceeded);
        _subscriptions.Dispose();
    }

    private void OnChildComplete() => _cursor.MoveNext();
}
