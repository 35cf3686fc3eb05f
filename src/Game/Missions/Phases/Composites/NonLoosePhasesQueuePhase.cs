using System.Collections;
using Skyline.Engine.Core.Signals;
using Skyline.Services.Reporting;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Composites;

/// <summary>Phases that are retried from the first until all succeed in a row.</summary>
public sealed record NonLoosePhasesQueuePhaseConfig(params IReadOnlyList<IPhaseConfig> Actions) : IPhaseConfig;

/// <summary>Runs its children in order and cannot be lost: a failure clears them back to the first and starts over.</summary>
public sealed class NonLoosePhasesQueuePhase : StagedPhase<NonLoosePhasesQueuePhaseConfig>
{
    private readonly SignalBus _signalBus;
    private readonly CoroutineContainer _restarting = new();
    private readonly PhaseCursor _cursor;

    public NonLoosePhasesQueuePhase(NonLoosePhasesQueuePhaseConfig config, IPhaseFactory phaseFactory, SignalBus signalBus)
        : base(config, config.Actions, phaseFactory)
    {
        _signalBus = signalBus;
        _cursor = new PhaseCursor(Children, OnChildComplete, Finish);
    }

    protected override void OnEnter() => _cursor.StartAt(0);

    protected override void StopChildren()
    {
        _restarting.Stop();
        _cursor.Stop();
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
            yield return Children.All[i].Clear();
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
