using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Steps;
using Skyline.Missions.Phases.Travel;
using Skyline.Units.Attributes;

namespace Skyline.Missions.Flow.Types;

/// <summary>A placed delivery: the pick-up, then the timed path. Its reward depends on the outcome.</summary>
public sealed class DeliveryMissionInfo(MissionBaseData data, DeliveryMissionConfig delivery) : MissionInfo(data, delivery)
{
    public IReadOnlyList<IResource> SuccessReward => delivery.SuccessDeliveryRewards;

    public IReadOnlyList<IResource> FailedReward => delivery.FailedDeliveryRewards;

    public override IReadOnlyList<IContent> GetReward(bool isMissionSuccess) =>
    [
        .. base.GetReward(isMissionSuccess),
        .. (isMissionSuccess ? SuccessReward : FailedReward).Select(static resource => new ResourceContent(resource)),
    ];

    protected override IEnumerable<IPhaseConfig> OnGetPhases()
    {
        yield return new ReachPointPhaseConfig(
            delivery.StartPoint, delivery.DetectDistance, delivery.SpawnPointIndicators, HideMissionIndicator: true,
            CompleteIfPlayerNearPointOnStart: false);
        foreach (var item in delivery.DeliveryEquipment)
        {
            yield return new EquipEquipmentPhaseConfig(item);
        }

        yield return new SetPlayerAttributesPhaseConfig { AttributesToAdd = [UnitAttributesUtility.InDelivery] };
        yield return new CompleteTaskInTimePhaseConfig(delivery.DeliveryTime, [.. delivery.PathPoints.Select(Reach)])
        {
            DisableProgressView = delivery.DisableProgressView,
        };
        yield return new SetPlayerAttributesPhaseConfig { AttributesToRemove = [UnitAttributesUtility.InDelivery] };
    }

    private ReachPointPhaseConfig Reach(DeliveryPointConfig stop) =>
        new(stop.Point, delivery.DetectDistance, stop.Indicators, HideMissionIndicator: false, CompleteIfPlayerNearPointOnStart: false)
        {
            PhaseCompleteActionConfigs = stop.PhaseCompleteActions,
        };
}
