using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Actions;
using Skyline.Missions.Phases.Travel;

namespace Skyline.Missions.Flow.Types;

/// <summary>One stop of a delivery.</summary>
public sealed record DeliveryPointConfig(SpawnPointId Point)
{
    /// <summary>Markers that stand at the point while it is the target.</summary>
    public IReadOnlyList<GameObjectTransformConfig> Indicators { get; init; } = [];

    /// <summary>Run when the point is reached.</summary>
    public IReadOnlyList<IPhaseActionConfig> PhaseCompleteActions { get; init; } = [];
}
