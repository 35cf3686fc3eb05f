using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>
/// The first trip over the canal: up the tail of a paper dragon, over the low roofs, and off its nose into the market, where the hero asks
/// for Dravmor.
/// </summary>
internal sealed class OtherBank : MissionDefinition
{
    private static readonly PropDefinition Dragon = new(static props => PaperDragon.CreateTemplate(props.Paint));
    private static readonly PropDefinition DragonTrail = new(static _ => RingTrail.CreateTemplate(PaperDragon.Way));

    public override SpawnPointId Place => Places.LanternMarket.Arena();

    public override IndicatorType Indicator => IndicatorType.ReachPoint;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props[Dragon], Vector3.Zero);
        layout.Prop(layout.Props[DragonTrail], Vector3.Zero);
        layout.Prop(layout.Props.Stall, new(2f, 0f, 4.5f), heading: 180f);
        layout.Crate(new(4.4f, 0f, 4.2f), heading: 20f);
        layout.Prop(layout.Props.Barrel, new(-0.4f, 0f, 5f));
        return new TimelineCinematicReachPointAndFightMissionConfig
        {
            ReachPointConfig = MissionLayout.Arrival(Place, DeliveryAssets.Reach),
            CutsceneHero = Role.Lead,
            Waves = [],
            ShowFadeScreenBeforeCompleteCutscene = true,
            CutsceneAfterFightPhase = new MarketQuestion().Phase,
        };
    }
}
