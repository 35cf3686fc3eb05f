using System.Collections;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Missions.Phases;

/// <summary>The phases of a mission or a composite, in play order. A config that had no phase ends the playable part of the list.</summary>
internal sealed class PhaseList
{
    private readonly List<IPhase> _phases = [];
    private int? _firstMissing;

    public IReadOnlyList<IPhase> All => _phases;

    public int Count => _phases.Count;

    public bool AllSucceeded => _phases.TrueForAll(static phase => phase.State == MissionState.CompleteWithSuccess);

    public IReadOnlyList<PhaseDetails> TrackedDetails =>
        [.. _phases.Select(static phase => phase.Details).Where(static details => details.TrackDetails)];

    /// <summary>The phases' progress averaged by their impact; 0 if they have no impact.</summary>
    public float WeightedProgress
    {
        get
        {
            var (sum, weight) = (0f, 0f);
            foreach (var phase in _phases)
            {
                sum += phase.Progress.Value * phase.ImpactToProgress;
                weight += phase.ImpactToProgress;
            }

            return weight > 0f ? sum / weight : 0f;
        }
    }

    public void Add(IPhase? phase)
    {
        if (phase is null)
        {
            _firstMissing ??= _phases.Count;
        }
        else
        {
            _phases.Add(phase);
        }
    }

    /// <summary>Null past the playable part.</summary>
    public IPhase? PlayableAt(int index) => index < (_firstMissing ?? _phases.Count) ? _phases[index] : null;

    /// <summary>Calls back at once and whenever a phase's progress changes.</summary>
    public void WatchProgress(Action onChanged, DisposableGroup subscriptions)
    {
        foreach (var phase in _phases)
        {
            phase.Progress.Subscribe(_ => onChanged()).AddTo(subscriptions);
        }

        onChanged();
    }

    public IEnumerator BuildOnePerFrame(IEnumerable<IPhaseConfig> configs, IPhaseFactory factory)
    {
        foreach (var config in configs)
        {
            Add(factory.Build(config));
            yield return null;
        }
    }

    public IEnumerator PrepareAll()
    {
        for (var i = 0; i < _phases.Count; i++)
        {
            yield return _phases[i].Prepare();
        }
    }

    public IEnumerator ClearAll()
    {
        for (var i = 0; i < _phases.Count; i++)
        {
            yield return _phases[i].Clear();
        }
    }

    public IEnumerator ClearAndRemoveAll()
    {
        yield return ClearAll();
        _phases.Clear();
        _firstMissing = null;
    }
}
