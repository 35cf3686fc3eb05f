using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The first trip over the canal: up the tail of a paper dragon, over the low roofs, and off its nose into the market.</summary>
internal sealed class OtherBank : MissionDefinition
{
    public override SpawnPointId Place => Places.LanternMarket.Arena();

    public override IndicatorType Indicator => IndicatorType.ReachPoint;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props.PaperDragon, Vector3.Zero);
        layout.Crate(new(-7f, 0f, 4f), heading: 20f);
        layout.Crate(new(-7.4f, 0f, 5.5f), heading: 50f);
        layout.Prop(layout.Props.Barrel, new(7f, 0f, 5f));
        layout.Prop(layout.Props.Barrel, new(7.9f, 0f, 4.4f));
        return new ReachPointMissionConfig { DetectDistance = DeliveryAssets.Reach, SpawnPointIndicators = [DeliveryAssets.Ring] };
    }
}
