using Skyline.World.Cars;

namespace Skyline.World.Roads;

/// <summary>The road masks that the traffic starts with.</summary>
public interface IRoadConfigurations
{
    /// <summary>For the types that have no mask of their own.</summary>
    RoadSystemMask DefaultMask { get; }

    IReadOnlyDictionary<CarType, RoadSystemMask> RoadMasks { get; }
}
