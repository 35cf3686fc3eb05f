using System.Numerics;
using Skyline.Utilities.Randomness;
using Skyline.World.Crowd;
using Skyline.World.Streaming.Grid;
using Skyline.World.Streaming.Objects.Configs;

namespace Skyline.World.Streaming.Objects;

/// <summary>Streams pedestrians.</summary>
public sealed class NpcDynamicObjectGroup : AbstractDynamicObjectGroup<CityCrowdUnit>
{
    private readonly ICityCrowdService _cityCrowdService;

    public NpcDynamicObjectGroup(DynamicObjectGroupConfig config, ICityCrowdService cityCrowdService) : base(config)
    {
        _cityCrowdService = cityCrowdService;
        cityCrowdService.PreCreateUnits(config.MaxObjectsAmount);
    }

    protected override CityCrowdUnit Spawn(IReadOnlyList<ISpawnAreaSegment> segments)
    {
        var (from, to, range) = (NpcSpawnAreaSegment)RandomUtility.GetRandom(segments);
        var isBackward = RandomServiceProvider.GetDefault().Value() > 0.5f;
        return _cityCrowdService.Spawn(from, to, RandomUtility.GetRandom(range), isBackward);
    }

    protected override void DisableDynamicObjectReference(CityCrowdUnit body) => _cityCrowdService.Remove(body);

    protected override Vector3 GetPosition(CityCrowdUnit body) => body.Object.Position;
}
