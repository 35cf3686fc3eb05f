using System.Collections;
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
public sealed class CompleteTaskInTimePhase : StagedPhase<CompleteTaskInTimePhaseConfig>
{
    private const float ClearProgressDelay = 1f;

    private readonly SignalBus _signalBus;
    private readonly CoroutineContainer _timer = new();
    private readonly CoroutineContainer _clearingProgress = new();
    private readonly PhaseCursor _cursor;
    private bool _isTimeUp;
    private bool _isUnfinished;

    public CompleteTaskInTimePhase(CompleteTaskInTimePhaseConfig config, IPhaseFactory phaseFactory, SignalBus signalBus)
        : base(config, config.Actions, phaseFactory)
    {
        _signalBus = signalBus;
        _cursor = new PhaseCursor(Children, OnTaskComplete, Finish, OnTaskEntered);
    }

    public override IEnumerator Clear()
    {
        if (_isUnfinished)
        {
            OnExit();
        }

        yield return base.Clear();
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
        base.OnExit();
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

    protected override void StopChildren()
    {
        _timer.Stop();
        _cursor.Stop();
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
        SetResult(Children.AllSucceeded);
        if (Children.AllSucceeded)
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
            _signalBus.Fire(new UpdateDeliveryProgressSignal(_cursor.Index, Children.Count));
        }
    }

    private void ClearProgress() => _signalBus.Fire(new ClearDeliveryProgressSignal());
}
