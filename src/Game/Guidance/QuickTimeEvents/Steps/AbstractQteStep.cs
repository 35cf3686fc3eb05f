using Skyline.Engine.Core.Reactive;

namespace Skyline.Guidance.QuickTimeEvents.Steps;

/// <summary>The base of all steps of quick-time events.</summary>
public abstract class AbstractQteStep<T>(T config) : IQuickTimeEventStep where T : IQuickTimeEventStepConfiguration
{
    private readonly ReactiveProperty<float> _progress = new();

    public event Action? OnComplete;

    public QuickTimeEventStepState State { get; private set; }

    public virtual float Impact => 0f;

    public IReadOnlyReactiveProperty<float> Progress => _progress;

    protected T Config { get; } = config;

    public void Start()
    {
        State = QuickTimeEventStepState.Running;
        OnStart();
    }

    public void Stop() => OnStop();

    protected abstract void OnStart();

    protected abstract void OnStop();

    protected void SetProgress(float progress) => _progress.Value = progress;

    protected void CompleteStep() => End(QuickTimeEventStepState.Complete);

    protected void FailStep() => End(QuickTimeEventStepState.Failed);

    private void End(QuickTimeEventStepState state)
    {
        State = state;
        OnComplete?.Invoke();
    }
}
