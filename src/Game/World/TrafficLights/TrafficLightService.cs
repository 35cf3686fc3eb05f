namespace Skyline.World.TrafficLights;

/// <summary>The list of all traffic lights.</summary>
public sealed class TrafficLightService : ITrafficLightService
{
    private readonly List<ITrafficLight> _trafficLights = [];

    public void SynchronizeLights() => _trafficLights.ForEach(static light =>
        light.InitializeState(light.IsStopSignalFirst ? TrafficLightState.Stop : TrafficLightState.Move, TrafficLightState.Wait));

    public void AddTrafficLight(ITrafficLight light) => _trafficLights.Add(light);

    public void RemoveTrafficLight(ITrafficLight light) => _trafficLights.Remove(light);

    public void SetAllSignals(TrafficLightState state) => _trafficLights.ForEach(light => light.ForceSetState(state));
}
