namespace Skyline.World.TrafficLights;

/// <summary>Keeps all traffic lights in step.</summary>
public interface ITrafficLightService
{
    /// <summary>Starts all lights together, from Wait.</summary>
    void SynchronizeLights();

    void AddTrafficLight(ITrafficLight light);

    void RemoveTrafficLight(ITrafficLight light);

    /// <summary>Freezes all lights in one state until the next synchronization.</summary>
    void SetAllSignals(TrafficLightState state);
}
