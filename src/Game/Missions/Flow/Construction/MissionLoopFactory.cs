using Skyline.Metagame.Features.Metrics;
using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Construction;

/// <inheritdoc cref="IMissionLoopFactory"/>
public sealed class MissionLoopFactory(
    IPhaseFactory phaseFactory, IGameMetricWriter gameMetricWriter, ISpawnPointsProvider spawnPointsProvider) : IMissionLoopFactory
{
    public IMissionLoop Create(IMissionInfo info) => new PhasesMissionLoop(
        [.. info.GetPhases().Select(phaseFactory.Build)], info.Type, info.Family, info.HasCompleteScreen,
        spawnPointsProvider.Get(info.MissionStartPoint).DistrictId, gameMetricWriter);
}
