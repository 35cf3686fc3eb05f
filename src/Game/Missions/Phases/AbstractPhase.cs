using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Missions.Phases;

/// <summary>The base of all phases; the factory pairs a config class with its phase through <typeparamref name="T"/>.</summary>
public abstract class AbstractPhase<T>(T config) : IPhase where T : IPhaseConfig
{
    private readonly ReactiveProperty<float> _progress = new();
    private double? _startTime;
    private double? _stopTime;

    public event Action? OnComplete;

    public MissionState State { get; protected set; }

    public IReadOnlyReactiveProperty<float> Progress => _progress;

    public abstract float ImpactToProgress { get; }

    public virtual PhaseDetails Details => new(TrackDetails, PhaseType, GetDurationMilliseconds(), State, [], GetPhaseDetails());

    /// <summary>Whether the phase counts as a stage of the mission in analytics.</summary>
    protected abstract bool TrackDetails { get; }

    protected T Config { get; } = config;

    /// <summary>Set after the first preparation. Sequence and parallel parents prepare their children twice.</summary>
    protected bool IsPrepared { get; set; }

    protected string PhaseType => GetType().Name;

    private static double Now => Runtime.Current.Clock.RealTime;

    public IEnumerator Prepare()
    {
        yield return OnPrepare();
        IsPrepared = true;
    }

    public abstract IEnumerator Clear();

    public void Enter()
    {
        RestartDuration();
        State = MissionState.InProgress;
        OnEnter();
    }

    public void Exit()
    {
        _stopTime = Now;
        OnExit();
    }

    public void Complete() => State = MissionState.CompleteWithSuccess;

    protected virtual IReadOnlyDictionary<string, object>? GetPhaseDetails() => null;

    protected abstract IEnumerator OnPrepare();

    protected abstract void OnEnter();

    protected abstract void OnExit();

    protected long GetDurationMilliseconds()
    {
        if (State is MissionState.Initialization or MissionState.Prepared || _startTime is not { } start)
        {
            return 0;
        }

        var end = State == MissionState.InProgress ? Now : _stopTime ?? Now;
        return (long)((end - start) * 1000);
    }

    protected void RestartDuration()
    {
        _startTime = Now;
        _stopTime = null;
    }

    protected void SetProgress(float progress) => _progress.Value = progress;

    protected void SetResult(bool isSuccess) => State = isSuccess ? MissionState.CompleteWithSuccess : MissionState.CompleteWithFail;

    protected void CompletePhase() => OnComplete?.Invoke();
}
