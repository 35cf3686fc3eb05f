using Skyline.Engine.Core.Reactive;
using Skyline.Guidance.QuickTimeEvents.Steps;

namespace Skyline.Guidance.QuickTimeEvents;

/// <summary>Runs its steps one after another, until one fails or all are done.</summary>
public sealed class QuickTimeEvent : IQuickTimeEvent
{
    private readonly IReadOnlyList<IQuickTimeEventStep> _steps;
    private readonly DisposableGroup _progressListeners = new();
    private readonly ReactiveProperty<float> _progress = new();
    private readonly float _maxProgress;
    private int _currentStepIndex;

    public QuickTimeEvent(IReadOnlyList<IQuickTimeEventStep> steps)
    {
        _steps = steps;
        _maxProgress = steps.Sum(static step => step.Impact);
        foreach (var step in steps)
        {
            step.Progress.SubscribeEachFrame(_ => UpdateProgress()).AddTo(_progressListeners);
        }
    }

    public event Action? OnComplete;

    public event Action? OnFailed;

    public IReadOnlyReactiveProperty<float> Progress => _progress;

    public void Start() => StartStep(0);

    public void Stop()
    {
        foreach (var step in _steps.Take(_currentStepIndex + 1))
        {
            step.OnComplete -= StepEnded;
            step.Stop();
        }
    }

    public void Dispose()
    {
        _progressListeners.Dispose();
        foreach (var group in _steps.OfType<IDisposable>())
        {
            group.Dispose();
        }
    }

    private void UpdateProgress()
    {
        var sum = 0f;
        for (var i = 0; i < _steps.Count; i++)
        {
            sum += _steps[i].Impact * _steps[i].Progress.Value;
        }

        _progress.Value = _maxProgress > 0f ? sum / _maxProgress : 0f;
    }

    private void StartStep(int index)
    {
        _currentStepIndex = index;
        if (index >= _steps.Count)
        {
            OnComplete?.Invoke();
            return;
        }

        _steps[index].OnComplete += StepEnded;
        _steps[index].Start();
    }

    private void StepEnded()
    {
        var step = _steps[_currentStepIndex];
        step.OnComplete -= StepEnded;
        if (step.State == QuickTimeEventStepState.Complete)
        {
            StartStep(_currentStepIndex + 1);
        }
        else if (step.State == QuickTimeEventStepState.Failed)
        {
            OnFailed?.Invoke();
        }
    }
}
