using System.Collections;
using Skyline.World.TrafficLights;

namespace Skyline.Missions.Phases.Traffic;

/// <summary>Asks for the lights to be reset.</summary>
public sealed record ResetTrafficLightsPhaseConfig : IPhaseConfig;

/// <summary>Lets the traffic lights run in step again, when entered and when cleared.</summary>
public sealed class ResetTrafficLightsPhase(ResetTrafficLightsPhaseConfig config, ITrafficLightService lights)
    : FunctionPhase<ResetTrafficLightsPhaseConfig>(config)
{
    public override IEnumerator Clear()
    {
        lights.SynchronizeLights();
        return base.Clear();
    }

    protected override void OnEnter()
    {
        lights.SynchronizeLights();
        CompletePhase();
    }
}
