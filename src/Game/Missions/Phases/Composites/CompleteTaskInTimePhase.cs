using System.Collections;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Ui.Hud;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Composites;

/// <summary>Tasks to be done in order, optionally within a time limit in game seconds.</summary>
public sealed record CompleteTaskInTimePhaseConfig(float? Duration, params IReadOnlyList<IPhaseConfig> Actions) : IPhaseConfig
{
    /// <summary>Hides the HUD's count of finished tasks.</summary>
    public bool DisableProgressView { get; init; }
}

/// <summary>Runs its tasks in order and drives the HUD's timer and delivery progress; fails unless every task succeeds.</summary>
public sealed class CompleteTaskInTimePhase : AbstractPhase<CompleteTaskInTimePhaseConfig>
{
    private const float ClearProgressDelay = 1f;

    private readonly IPhaseFactory _phaseFactory;
    private readonly SignalBus _signalBus;
    private readonly PhaseList _tasks = new();
    private readonly DisposableGroup _subscriptions = new();
    private readonly CoroutineContainer _timer = new();
    private readonly CoroutineContainer _clearingProgress = new();
    private readonly PhaseCursor _cursor;
    private bool _isTimeUp;
    private bool _isUnfinished;

    public CompleteTaskInTimePhase(CompleteTaskInTimePhaseConfig config, IPhaseFactory phaseFactory, SignalBus signalBus) : base(config)
    {
        _phaseFactory = phaseFactory;
        _signalBus = signalBus;
        _cursor = new PhaseCursor(_tasks, OnTaskComplete, Finish, OnTaskEntered);
    }

    public override float ImpactToProgress => 1f;

    public override PhaseDetails Details => base.Details with { NestedDetails = _tasks.TrackedDetails };

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        if (_isUnfinished)
        {
            OnExit();
        }

        _subscriptions.Dispose();
        yield return _tasks.ClearAndRemoveAll();
        State = MissionState.Initialization;
    }

    protected override IEnumerator OnPrepare()
    {
        yield return Clear();
        yield return _tasks.BuildOnePerFrame(Config.Actions, _phaseFactory);
        _tasks.WatchProgress(() => SetProgress(_tasks.WeightedProgress), _subscriptions);
        State = MissionState.Prepared;
    }

    protected override void OnEnter()
    {
        _isTimeUp = false;
        _isUnfinished = true;

        // The timer comes first: instant tasks end the phase before this method returns.
        if (Config.Duration is { } duration)
        {
            _timer.Start(CoroutineExtention.WaitAndStart(duration, OnTimeUp));
            _signalBus.Fire(new SetActiveTimerPopupSignal(true, duration));
        }

        _cursor.StartAt(0);
    }

    protected override void OnExit()
    {
        _timer.Stop();
        _cursor.Stop();
        _subscriptions.Dispose();
        if (Config.Duration is not null)
        {
            _signalBus.Fire(new SetActiveTimerPopupSignal(false, 0f));
        }

        if (_isUnfinished)
        {
            _isUnfinished = false;
            ClearProgress();
        }
    }

    private void OnTimeUp()
    {
        _isTimeUp = true;
        OnTaskComplete();
    }

    private void OnTaskEntered()
    {
        if (_isTimeUp)
        {
            OnTaskComplete();
        }
        else
        {
            ShowProgress();
        }
    }

    private void OnTaskComplete()
    {
        if (_cursor.Current is not null)
        {
            _cursor.MoveNext();
        }
    }

    private void Finish()
    {
        _isUnfinished = false;
        _timer.Stop();
        SetResult(_tasks.AllSucceeded);
        if (_tasks.AllSucceeded)
        {
            ShowProgress();
        }

        _clearingProgress.Start(CoroutineExtention.WaitAndStart(ClearProgressDelay, ClearProgress));
        CompletePhase();
    }

    private void ShowProgress()
    {
        if (!Config.DisableProgressView)
        {
            _signalBus.Fire(new UpdateDeliveryProgressSignal(_cursor.Index, _tasks.Count));
        }
    }

    private void ClearProgress() => _signalBus.Fire(new ClearDeliveryProgressSignal());
}
