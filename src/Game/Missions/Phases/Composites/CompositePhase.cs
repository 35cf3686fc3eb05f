using System.Collections;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Missions.Phases.Composites;

/// <summary>The base of the phases that run others. It prepares all its children in advance, and counts as one stage itself.</summary>
public abstract class CompositePhase<T>(T config, IReadOnlyList<IPhaseConfig> childConfigs, IPhaseFactory phaseFactory)
    : AbstractPhase<T>(config) where T : IPhaseConfig
{
    private readonly DisposableGroup _subscriptions = new();

    public sealed override float ImpactToProgress => 1f;

    protected sealed override bool TrackDetails => true;

    protected virtual float ChildrenProgress => Children.WeightedProgress;

    private protected PhaseList Children { get; } = new();

    public override IEnumerator Clear()
    {
        Stop();
        yield return Children.ClearAndRemoveAll();
    }

    protected override IEnumerator OnPrepare()
    {
        yield return Clear();
        foreach (var child in childConfigs)
        {
            Children.Add(phaseFactory.Build(child));
        }

        yield return Children.PrepareAll();
    }

    protected override void OnExit()
    {
        Stop();
        SetResult(Children.AllSucceeded);
    }

    /// <summary>Exits whatever runs.</summary>
    protected abstract void StopChildren();

    protected IEnumerator BuildOnePerFrame() => Children.BuildOnePerFrame(childConfigs, phaseFactory);

    protected void WatchProgress() => Children.WatchProgress(() => SetProgress(ChildrenProgress), _subscriptions);

    protected void Stop()
    {
        StopChildren();
        _subscriptions.Dispose();
    }
}
