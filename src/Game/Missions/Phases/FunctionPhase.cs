using System.Collections;

namespace Skyline.Missions.Phases;

/// <summary>The base of instant phases, which do their work on entering and never fail.</summary>
public abstract class FunctionPhase<T>(T config) : AbstractPhase<T>(config) where T : IPhaseConfig
{
    public sealed override float ImpactToProgress => 0f;

    protected sealed override bool TrackDetails => false;

    public override IEnumerator Clear()
    {
        State = MissionState.Initialization;
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        State = MissionState.Prepared;
        yield break;
    }

    protected override void OnExit() => State = MissionState.CompleteWithSuccess;
}
