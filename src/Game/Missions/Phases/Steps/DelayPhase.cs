/*
 * Runs a timer as a mission phase: entering starts a coroutine that calls Finish after the
 * configured duration. Leaving or clearing the phase stops that coroutine, so an abandoned delay
 * cannot complete later. Clearing also returns State to Initialization.
 */
using System.Collections;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Steps;

/// <summary>A pause in game seconds.</summary>
public sealed record DelayPhaseConfig(float Duration) : IPhaseConfig;

/// <summary>Waits, then succeeds.</summary>
public sealed class DelayPhase(DelayPhaseConfig config) : AbstractPhase<DelayPhaseConfig>(config)
{
    private readonly CoroutineContainer _delay = new();

    public override float ImpactToProgress => 0f;

    protected override bool TrackDetails => false;

    public override IEnumerator Clear()
    {
        _delay.Stop();
        State = MissionState.Initialization;
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        State = MissionState.Prepared;
        yield break;
    }

    protected override void OnEnter() => _delay.Start(CoroutineExtention.WaitAndStart(Config.Duration, Finish));

    protected override void OnExit() => _delay.Stop();

    private void Finish()
    {
        // Set before CompletePhase, so the result is in place when completion is signalled.
        State = MissionState.CompleteWithSuccess;
        CompletePhase();
    }
}
