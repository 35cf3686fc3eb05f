using System.Collections;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Missions.Phases;

/// <summary>One step of a mission. Its driver prepares it, subscribes, enters it, exits it on completion and finally clears it.</summary>
public interface IPhase
{
    /// <summary>Raised when the phase has finished its work, possibly inside <see cref="Enter"/>.</summary>
    event Action? OnComplete;

    /// <summary>The phase's weight in its parent's progress.</summary>
    float ImpactToProgress { get; }

    MissionState State { get; }

    PhaseDetails Details { get; }

    IReadOnlyReactiveProperty<float> Progress { get; }

    IEnumerator Prepare();

    /// <summary>Undoes the preparation and the run; the phase can then be prepared again.</summary>
    IEnumerator Clear();

    void Enter();

    void Exit();

    /// <summary>Marks the phase as succeeded without exiting it or raising <see cref="OnComplete"/>.</summary>
    void Complete();
}
