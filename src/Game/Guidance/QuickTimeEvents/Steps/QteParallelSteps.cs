using Skyline.Engine.Core.Reactive;

namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>Steps that run at the same time.</summary>
public sealed record QteParallelStepsConfiguration(params IReadOnlyList<IQuickTimeEventStepConfiguration> ParallelSteps)
    : IQuickTimeEventStepConfiguration;

/// <summary>Completes when all its members have, and fails with the first that fails. Its progress is the plain sum of theirs.</summary>
public sealed class QteParallelSteps : AbstractQteStep<QteParallelStepsConfiguration>, IDisposable
{
    private readonly List<IQuickTimeEventStep> _steps;
    private readonly DisposableGroup _progressListeners = new();

    public QteParallelSteps(QteParallelStepsConfiguration config, IQuickTimeEventStepsFactory factory) : base(config)
    {
        _steps = [.. config.ParallelSteps.Select(factory.Build).OfType<IQuickTimeEventStep>()];
        Impact = _steps.Sum(static step => step.Impact);
        foreach (var step in _steps)
        {
            step.Progress.SubscribeEachFrame(_ => UpdateProgress()).AddTo(_progressListeners);
        }
    }

    public override float Impact { get; }

    public void Dispose()
    {
        _progressListeners.Dispose();
        foreach (var group in _steps.OfType<IDisposable>())
        {
            group.Dispose();
        }
    }

    protected override void OnStart()
    {
        _steps.ForEach(step => step.OnComplete += MemberEnded);

        // A member may fail as it starts; later ones would show buttons that nobody removes.
        for (var i = 0; i < _steps.Count && State == QuickTimeEventStepState.Running; i++)
        {
            _steps[i].Start();
        }
    }

    protected override void OnStop()
    {
        Detach();
        _steps.ForEach(static step => step.Stop());
    }

    private void Detach() => _steps.ForEach(step => step.OnComplete -= MemberEnded);

    private void UpdateProgress()
    {
        var sum = 0f;
        foreach (var step in _steps)
        {
            sum += step.Progress.Value;
        }

        SetProgress(sum);
    }

    private void MemberEnded()
    {
        if (_steps.Exists(static step => step.State == QuickTimeEventStepState.Failed))
        {
            OnStop();
            FailStep();
        }
        else if (_steps.TrueForAll(static step => step.State == QuickTimeEventStepState.Complete))
        {
            Detach();
            CompleteStep();
        }
    }
}
