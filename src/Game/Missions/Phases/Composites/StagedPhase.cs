using System.Collections;

namespace Skyline.Missions.Phases.Composites;

/// <summary>A composite whose children count as stages of the mission. Each is prepared right before it is entered.</summary>
public abstract class StagedPhase<T>(T config, IReadOnlyList<IPhaseConfig> childConfigs, IPhaseFactory phaseFactory)
    : CompositePhase<T>(config, childConfigs, phaseFactory) where T : IPhaseConfig
{
    public sealed override PhaseDetails Details => base.Details with { NestedDetails = Children.TrackedDetails };

    public override IEnumerator Clear()
    {
        yield return base.Clear();
        State = MissionState.Initialization;
    }

    protected sealed override IEnumerator OnPrepare()
    {
        yield return Clear();
        yield return BuildOnePerFrame();
        WatchProgress();
        State = MissionState.Prepared;
    }

    protected override void OnExit() => Stop();
}
