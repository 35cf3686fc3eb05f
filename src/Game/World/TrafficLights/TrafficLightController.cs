using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.World.TrafficLights;

/// <summary>Cycles through Stop, Wait, Move and Wait, unslowed by slow motion, and raises barriers that cars stop for.</summary>
public sealed class TrafficLightController : Component, ITrafficLight
{
    private ITrafficLightConfigurations? _configurations;
    private ITrafficLightService? _trafficLightService;
    private TrafficLightState _previousState;
    private double _switchTime = double.PositiveInfinity;

    public bool IsStopSignalFirst { get; init; }

    public required SceneObject[] StopObjects { get; init; }

    public required TrafficLightSignalState[] SignalSet { get; init; }

    public TrafficLightState State { get; private set; }

    /// <summary>A scene that is only looked at has no services, and its lights stay as authored.</summary>
    [Inject]
    public void Construct(ITrafficLightConfigurations? configurations = null, ITrafficLightService? trafficLightService = null)
    {
        _configurations = configurations;
        _trafficLightService = trafficLightService;
        trafficLightService?.AddTrafficLight(this);
    }

    public void InitializeState(TrafficLightState previousState, TrafficLightState state)
    {
        ForceSetState(state);
        _previousState = previousState;
        _switchTime = Runtime.Clock.UnslowedTime
            + (state == TrafficLightState.Wait ? _configurations!.PrepareDuration : _configurations!.StopDuration);
    }

    public void ForceSetState(TrafficLightState state)
    {
        State = state;
        _switchTime = double.PositiveInfinity;
        foreach (var signal in SignalSet)
        {
            Array.ForEach(signal.SignalObjects, lamp => lamp.IsActive = signal.State == state);
        }

        Array.ForEach(StopObjects, barrier => barrier.IsActive = state != TrafficLightState.Move);
    }

    protected override void OnFrame()
    {
        if (Runtime.Clock.UnslowedTime >= _switchTime)
        {
            InitializeState(State, State != TrafficLightState.Wait ? TrafficLightState.Wait
                : _previousState == TrafficLightState.Stop ? TrafficLightState.Move : TrafficLightState.Stop);
        }
    }

    protected override void OnDestroyed() => _trafficLightService?.RemoveTrafficLight(this);
}
