using Skyline.World.Roads;
using Skyline.World.TrafficLights;

namespace Skyline.World.Cars;

/// <summary>The traffic's cars, lights and road masks.</summary>
public sealed class CarTrafficConfigurations : ICarTrafficConfigurations, ITrafficLightConfigurations, IRoadConfigurations
{
    public required IReadOnlyList<CarConfiguration> Cars { get; init; }

    public required float StopDuration { get; init; }

    public required float PrepareDuration { get; init; }

    public required RoadSystemMask DefaultMask { get; init; }

    public required IReadOnlyDictionary<CarType, RoadSystemMask> RoadMasks { get; init; }
}
