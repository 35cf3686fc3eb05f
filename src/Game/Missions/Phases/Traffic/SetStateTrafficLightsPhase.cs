using Skyline.World.TrafficLights;

namespace Skyline.Missions.Phases.Traffic;

/// <summary>The state that all lights are to hold.</summary>
public sealed record SetStateTrafficLightsPhaseConfig(TrafficLightState State) : IPhaseConfig;

/// <summary>Freezes all traffic lights in one state.</summary>
public sealed class SetStateTrafficLightsPhase(SetStateTrafficLightsPhaseConfig config, ITrafficLightService lights)
    : FunctionPhase<SetStateTrafficLightsPhaseConfig>(config)
{
    protected override void OnEnter()
    {
        lights.SetAllSignals(Config.State);
        CompletePhase();
    }
}
