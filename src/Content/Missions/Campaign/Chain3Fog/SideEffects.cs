using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Morgen;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>
/// Morgen gives out free samples on the market. When she falls, so does a still, the air clears, and her customers wake up.
/// </summary>
internal sealed class SideEffects : MissionDefinition
{
    public override SpawnPointId Place => Places.LanternMarket.Arena();

    public override IndicatorType Indicator => IndicatorType.BossFight;

    public override bool IsBriefedOnStart => false;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Fog;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        var fog = layout.Prop(props.GroundFog, new(0f, 0.5f, 2f)).Require<FogBank>();
        var still = layout.Prop(props.FogStill, MorgenSigns.Still);
        var otherStill = layout.Prop(props.FogStill, new(-6f, 0f, 8f));
        layout.Prop(props.FlipChart, new(-1.5f, 0f, 9f), heading: 180f);
        layout.Prop(props.Barrel, new(-7.4f, 0f, 7.1f));
        layout.Crate(new(-7f, 0f, -5f), heading: 10f);
        layout.Crate(new(7.5f, 0f, -4f), heading: 40f);
        Bystander[] customers =
        [
            layout.Sleeper(TownsfolkDefinition.Cook, new(-4f, 0f, 7.4f), heading: 170f),
            layout.Sleeper(TownsfolkDefinition.Mother, new(-2.8f, 0f, 7f), heading: 180f),
            layout.Sleeper(TownsfolkDefinition.Monk, new(0.6f, 0f, 7.2f), heading: 185f),
            layout.Sleeper(TownsfolkDefinition.Banker, new(1.9f, 0f, 7.8f), heading: 200f),
        ];
        layout.AtBossHealth(0f, ClearTheAir);
        return BossDuel.Between(layout, 0f, new MorgenOpening(), MorgenDefinition.Id, new MorgenSigns());

        void ClearTheAir()
        {
            fog.Clear(1f);
            Array.ForEach(customers, static customer => customer.React());
            MissionProps.PutOut(otherStill);
            MissionProps.PutOut(still);
            still.Add(new Toppling(LooseStill.Radius));
        }
    }
}
