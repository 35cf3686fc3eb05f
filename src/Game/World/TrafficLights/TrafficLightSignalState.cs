using Skyline.Engine.Scenes;

namespace Skyline.World.TrafficLights;

/// <summary>The lamps that are lit in one state.</summary>
public sealed record TrafficLightSignalState(TrafficLightState State, params SceneObject[] SignalObjects);
