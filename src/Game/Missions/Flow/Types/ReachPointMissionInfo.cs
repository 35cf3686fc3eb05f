using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Travel;

namespace Skyline.Missions.Flow.Types;

/// <summary>A placed trip to the start point, which the mission's own indicator already marks.</summary>
public sealed class ReachPointMissionInfo(MissionBaseData data, ReachPointMissionConfig trip) : MissionInfo(data, trip)
{
    protected override IEnumerable<IPhaseConfig> OnGetPhases()
    {
        yield return new ReachPointPhaseConfig(
            MissionStartPoint, trip.DetectDistance, trip.SpawnPointIndicators, HideMissionIndicator: true,
            CompleteIfPlayerNearPointOnStart: false);
    }
}
