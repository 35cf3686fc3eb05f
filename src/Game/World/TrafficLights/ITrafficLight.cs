namespace Skyline.World.TrafficLights;

/// <summary>A group of lamps and barriers that switch together.</summary>
public interface ITrafficLight
{
    bool IsStopSignalFirst { get; }

    TrafficLightState State { get; }

    /// <summary>Starts cycling from this state.</summary>
    void InitializeState(TrafficLightState previousState, TrafficLightState state);

    /// <summary>Holds this state until the light is initialized again.</summary>
    void ForceSetState(TrafficLightState state);
}
