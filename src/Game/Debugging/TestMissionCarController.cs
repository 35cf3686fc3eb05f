using Skyline.Units.Player;
using Skyline.World.Cars;
using Skyline.World.Roads;
using Skyline.World.TrafficLights;

namespace Skyline.Debugging;

/// <summary>Sends a car along a route without a mission, for trying the route by hand.</summary>
public sealed class TestMissionCarController(
    ICarTrafficService trafficService,
    IRoadsSystemService roadsSystemService,
    IPlayerProvider playerProvider,
    ITrafficLightService trafficLightService)
{
    private ICar? _missionCar;

    public required CarConfiguration CarForMissions { get; set; }

    public required RoadSystemMask MissionPath { get; set; }

    /// <summary>Turns all lights red meanwhile, which keeps the other cars out of the way.</summary>
    public bool DisableTrafficLights { get; set; }

    public void StartMission()
    {
        roadsSystemService.SetRoadsForCars(MissionPath);
        _missionCar = trafficService.SpawnCarFar(CarForMissions, playerProvider.Player!.Body.Position);
        if (DisableTrafficLights)
        {
            trafficLightService.SetAllSignals(TrafficLightState.Stop);
        }
    }

    public void StopMission()
    {
        roadsSystemService.ResetRoads();
        if (DisableTrafficLights)
        {
            trafficLightService.SynchronizeLights();
        }

        _missionCar?.State.IsCrashed = true;
    }
}
