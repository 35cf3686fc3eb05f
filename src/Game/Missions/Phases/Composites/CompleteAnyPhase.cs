using System.Collections;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Missions.Phases.Composites;

/// <summary>Phases that race each other.</summary>
public sealed record CompleteAnyPhaseConfig(params IReadOnlyList<IPhaseConfig> Actions) : IPhaseConfig;

/// <summary>Runs all its children at once; the first to complete stops the others.</summary>
public sealed class CompleteAnyPhase : AbstractPhase<CompleteAnyPhaseConfig>
{
    private readonly IPhaseFactory _phaseFactory;
    private readonly PhaseList _children = new();
    private readonly DisposableGroup _subscriptions = new();
    private readonly ConcurrentPhases _running;

    public CompleteAnyPhase(CompleteAnyPhaseConfig config, IPhaseFactory phaseFactory) : base(config)
    {
        _phaseFactory = phaseFactory;
        _running = new ConcurrentPhases(_children, Finish);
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
        _children.WatchProgress(PublishProgress, _subscriptions);
        State = MissionState.Prepared;
    }

    protected override void OnEnter()
    {
        if (_children.Count == 0)
        {
            Finish();
            return;
        }

        _running.Start();
    }

    protected override void OnExit()
    {
        _running.ExitAll();
        _subscriptions.Dispose();
    }

    private void PublishProgress()
    {
        var furthest = 0f;
        for (var i = 0; i < _children.Count; i++)
        {
            furthest = MathF.Max(furthest, _children.All[i].Progress.Value * _children.All[i].ImpactToProgress);
        }

        SetProgress(furthest);
    }

    private void Finish()
    {
        _running.ExitAll();
        SetResult(_children.All.Any(static child => child.State == MissionState.CompleteWithSuccess));
        CompletePhase();
    }
}
