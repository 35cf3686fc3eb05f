/*
 * Fetches the shared side mission settings once, at construction, and answers from that object.
 * The spawn condition is checked against the given container on each call, so its answer may
 * change during play.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;

namespace Skyline.Missions.Flow.Side.Database;

/// <inheritdoc cref="ISideMissionsConfiguration"/>
public sealed class SideMissionsConfiguration(IConfigProviderService configProvider) : ISideMissionsConfiguration
{
    private readonly SideMissionsConfig _config = configProvider.Get<SideMissionsConfig>()!;

    public float SideMissionReachDistance => _config.SideMissionReachDistance;

    public bool IsSideMissionsAvailable(Container container) => _config.SpawnSideMissionsCondition.Check(container);
}
