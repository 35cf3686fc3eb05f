using System.Collections;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Missions.Phases.Composites;

/// <summary>Phases that run at the same time until all have completed.</summary>
public sealed class ParallelPhasesPhaseConfig(params IEnumerable<IPhaseConfig> configs) : IPhaseConfig
{
    public IReadOnlyList<IPhaseConfig> Sequence { get; } = [.. configs];
}

/// <summary>Runs all its children at once and completes with the last of them.</summary>
public sealed class ParallelPhasesPhase : AbstractPhase<ParallelPhasesPhaseConfig>
{
    private readonly IPhaseFactory _phaseFactory;
    private readonly PhaseList _children = new();
    private readonly DisposableGroup _subscriptions = new();
    private readonly ConcurrentPhases _running;
    private int _completed;

    public ParallelPhasesPhase(ParallelPhasesPhaseConfig config, IPhaseFactory phaseFactory) : base(config)
    {
        _phaseFactory = phaseFactory;
        _running = new ConcurrentPhases(_children, OnChildComplete);
    }

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        _running.ExitAll();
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
        _completed = 0;
        if (_children.Count == 0)
        {
            CompletePhase();
            return;
        }

        _running.Start();
    }

    protected override void OnExit()
    {
        _running.ExitAll();
        SetResult(_children.AllSucceeded);
        _subscriptions.Dispose();
    }

    private void OnChildComplete()
    {
        if (++_completed == _children.Count)
        {
            CompletePhase();
        }
    }
}
