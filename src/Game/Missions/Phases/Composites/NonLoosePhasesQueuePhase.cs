using System.Collections;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Services.Reporting;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Composites;

/// <summary>Phases that are retried from the first until all succeed in a row.</summary>
public sealed record NonLoosePhasesQueuePhaseConfig(params IReadOnlyList<IPhaseConfig> Actions) : IPhaseConfig;

/// <summary>Runs its children in order and cannot be lost: a failure clears them back to the first and starts over.</summary>
public sealed class NonLoosePhasesQueuePhase : AbstractPhase<NonLoosePhasesQueuePhaseConfig>
{
    private readonly IPhaseFactory _phaseFactory;
    private readonly SignalBus _signalBus;
    private readonly PhaseList _children = new();
    private readonly DisposableGroup _subscriptions = new();
    private readonly CoroutineContainer _restarting = new();
    private readonly PhaseCursor _cursor;

    public NonLoosePhasesQueuePhase(NonLoosePhasesQueuePhaseConfig config, IPhaseFactory phaseFactory, SignalBus signalBus) : base(config)
    {
        _phaseFactory = phaseFactory;
        _signalBus = signalBus;
        _cursor = new PhaseCursor(_children, OnChildComplete, Finish);
    }

    public override float ImpactToProgress => 1f;

    public override PhaseDetails Details => base.Details with { NestedDetails = _children.TrackedDetails };

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        OnExit();
        yield return _children.ClearAndRemoveAll();
        State = MissionState.Initialization;
    }

    protected override IEnumerator OnPrepare()
    {
        yield return Clear();
        yield return _children.BuildOnePerFrame(Config.Actions, _phaseFactory);
        _children.WatchProgress(() => SetProgress(_children.WeightedProgress), _subscriptions);
        State = MissionState.Prepared;
    }

    protected override void OnEnter() => _cursor.StartAt(0);

    protected override void OnExit()
    {
        _restarting.Stop();
        _cursor.Stop();
        _subscriptions.Dispose();
    }

    private void OnChildComplete()
    {
        if (_cursor.Current?.State == MissionState.CompleteWithFail)
        {
            _cursor.Stop();
            _restarting.Start(Restart());
        }
        else
        {
            _cursor.MoveNext();
        }
    }

    private IEnumerator Restart()
    {
        for (var i = _cursor.Index; i >= 0; i--)
        {
            yield return _children.All[i].Clear();
        }

        _cursor.StartAt(0);
        _signalBus.Fire(new AnalyticEventSignal(LevelPlayAction.Start, ""));
    }

    private void Finish()
    {
        State = MissionState.CompleteWithSuccess;
        CompletePhase();
    }
}
