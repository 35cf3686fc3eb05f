/*
 * Completes with success inside OnEnter itself, so it needs no coroutine or subscription, and
 * leaving or clearing it has nothing to undo.
 */
using System.Collections;

namespace Skyline.Missions.Phases.Steps;

/// <summary>A placeholder in a list of phases.</summary>
public sealed class EmptyPhaseConfig : IPhaseConfig;

/// <summary>Succeeds at once.</summary>
public sealed class EmptyPhase(EmptyPhaseConfig config) : AbstractPhase<EmptyPhaseConfig>(config)
{
    public override float ImpactToProgress => 0f;

    protected override bool TrackDetails => false;

    public override IEnumerator Clear()
    {
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        // Answers with a default response and, unlike DelayPhase, does not set State to Prepared
        // here.
        yield return new PrepareResponse(PrepareResponseType.Default);
    }

    protected override void OnEnter()
    {
        State = MissionState.CompleteWithSuccess;
        CompletePhase();
    }

    protected override void OnExit()
    {
    }
}
