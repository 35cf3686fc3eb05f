using Skyline.Missions.Phases.Actions;

namespace Skyline.Missions.Phases.Travel;

/// <summary>A spawn point that the player has to reach.</summary>
/// <param name="TargetPoint">Where to go.</param>
/// <param name="DetectDistance">How close counts as reached, in metres; at least 2.</param>
/// <param name="SpawnPointIndicators">Markers shown at the target.</param>
/// <param name="HideMissionIndicator">Leaves out the HUD's indicator.</param>
/// <param name="CompleteIfPlayerNearPointOnStart">If false, a player who starts within reach has to leave and come back.</param>
public sealed record ReachPointPhaseConfig(
    SpawnPointId TargetPoint,
    float DetectDistance,
    IReadOnlyList<GameObjectTransformConfig> SpawnPointIndicators,
    bool HideMissionIndicator,
    bool CompleteIfPlayerNearPointOnStart) : IPhaseConfig, IHasPhaseCompleteActionConfigs
{
    /// <summary>Run in order on arrival.</summary>
    public IReadOnlyList<IPhaseActionConfig> PhaseCompleteActionConfigs { get; init; } = [];
}
