namespace Skyline.World.TrafficLights;

/// <summary>What a traffic light shows. Cars are held in all but Move.</summary>
public enum TrafficLightState
{
    Stop,
    Wait,
    Move,
}
