using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Enemies.Bosses.Morgen;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Campaign;

/// <summary>Morgen gives out free samples on the market.</summary>
internal sealed class SideEffects : MissionDefinition
{
    private static readonly Talk Before = new("SideEffects.Before", Morgen, Talk.Hero, Morgen, Talk.Hero, Morgen);
    private static readonly Talk After = new("SideEffects.After", Morgen, Talk.Hero, Morgen, Talk.Hero);

    public override SpawnPointId Place => Places.LanternMarket.Arena();

    public override IndicatorType Indicator => IndicatorType.BossFight;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    private static TalkLine Morgen => Talk.Says(MorgenDefinition.Id);

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Fog;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        layout.Prop(props.FogStill, new(-6f, 0f, 8f));
        layout.Prop(props.FogStill, new(6f, 0f, 8f));
        layout.Prop(props.FlipChart, new(0f, 0f, 9f), heading: 180f);
        layout.Prop(props.Barrel, new(-8f, 0f, 6.5f));
        layout.Crate(new(-7f, 0f, -5f), heading: 10f);
        layout.Crate(new(7.5f, 0f, -4f), heading: 40f);
        return layout.BossFight(MorgenDefinition.Id, new(0f, 0f, 3f), Before, After);
    }
}
