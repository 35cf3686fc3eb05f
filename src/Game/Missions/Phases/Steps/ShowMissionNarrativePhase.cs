using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;

namespace Skyline.Missions.Phases.Steps;

/// <summary>The moment at which the mission's start narrative is shown.</summary>
public sealed class ShowMissionNarrativePhaseConfig : IPhaseConfig;

/// <summary>Asks for the current mission's start narrative.</summary>
public sealed class ShowMissionNarrativePhase(ShowMissionNarrativePhaseConfig config, SignalBus signalBus)
    : FunctionPhase<ShowMissionNarrativePhaseConfig>(config)
{
    protected override void OnEnter()
    {
        signalBus.Fire(new ShowMissionNarrativeSignal());
        CompletePhase();
    }
}
