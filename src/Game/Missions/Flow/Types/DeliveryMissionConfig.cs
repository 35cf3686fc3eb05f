using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Travel;

namespace Skyline.Missions.Flow.Types;

/// <summary>The player picks up a parcel and carries it along a path, optionally against the clock.</summary>
public sealed record DeliveryMissionConfig : MissionConfig
{
    public override MissionType Type => MissionType.Delivery;

    /// <summary>Where the parcel is picked up.</summary>
    public required SpawnPointId StartPoint { get; init; }

    /// <summary>Markers that stand at the pick-up point.</summary>
    public IReadOnlyList<GameObjectTransformConfig> SpawnPointIndicators { get; init; } = [];

    /// <summary>Seconds from the pick-up to the last point; null for no limit.</summary>
    public float? DeliveryTime { get; init; }

    public bool HasDeliveryTime => DeliveryTime is not null;

    /// <summary>Metres within which the pick-up and every point of the path are reached.</summary>
    public float DetectDistance { get; init; }

    /// <summary>Hides the count of reached points.</summary>
    public bool DisableProgressView { get; init; }

    /// <summary>The points in the order in which they have to be reached.</summary>
    public IReadOnlyList<DeliveryPointConfig> PathPoints { get; init; } = [];

    /// <summary>Paid on top of the regular reward after a success.</summary>
    public IReadOnlyList<IResource> SuccessDeliveryRewards { get; init; } = [];

    /// <summary>Paid on top of the regular reward after a failure.</summary>
    public IReadOnlyList<IResource> FailedDeliveryRewards { get; init; } = [];

    /// <summary>The parcel that the player wears after the pick-up.</summary>
    public IReadOnlyList<EquipmentId> DeliveryEquipment { get; init; } = [];
}
