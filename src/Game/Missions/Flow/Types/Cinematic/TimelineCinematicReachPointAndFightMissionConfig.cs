using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases.Travel;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>A fight whose opening cutscene plays when the player arrives.</summary>
public sealed record TimelineCinematicReachPointAndFightMissionConfig : TimelineFightMissionConfig
{
    /// <summary>The point to reach first, if any.</summary>
    public ReachPointPhaseConfig? ReachPointConfig { get; init; }

    /// <summary>What the player wears during the mission.</summary>
    public IReadOnlyList<EquipmentId> Equipment { get; init; } = [];
}
