using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Sirrowe;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;
using static Skyline.Missions.Phases.Spawning.SpawnVariantType;

namespace Skyline.Content.Missions.Campaign.Chain5Charter;

/// <summary>
/// Sirrowe forbids all flying from her roof, where whatever flew is clamped, under a sky that clears when she is beaten. She calls for an
/// usher, and later for two riflemen.
/// </summary>
internal sealed class Grounded : MissionDefinition
{
    private static readonly PropDefinition Plane = new(static props =>
        props.Solid(nameof(Plane), GroundedFlyers.Plane(), new Vector3(5f, 2.4f, 4.6f)));

    public override SpawnPointId Place => Places.Roof(93).Arena();

    public override IndicatorType Indicator => IndicatorType.BossFight;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    public override string? Speaker => null;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Storm;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props.Balloons[0], new(-12.5f, 0f, 14f), heading: 200f);
        layout.Prop(layout.Props.Balloons[1], new(1f, 0f, 15.5f), heading: 30f);
        layout.Prop(layout.Props.Balloons[2], new(13f, 0f, 13f), heading: 320f);
        layout.Prop(layout.Props[Plane], new(-9.5f, 0f, -8.5f), heading: 50f);
        layout.Prop(layout.Props.Loudspeaker, new(-9f, 0f, 11f), heading: 150f);
        layout.Prop(layout.Props.Loudspeaker, new(9f, 0f, 11f), heading: 210f);
        layout.Prop(layout.Props.Telescope, new(11f, 0f, -10f), heading: 120f);
        var usher = layout.ComingFrom(new(-3f, 0f, -11f), layout.Squad(Line, new(0f, 0f, -7f), 0f, (1, ThugDefinition.Blue)));
        var spotters = layout.ComingFrom(new(3f, 0f, -11f), layout.Squad(Line, new(0f, 0f, -8f), 0f, (2, GunnerDefinition.Rifle)));
        return BossDuel.Between(
            layout, 0f, new SirroweOpening(), SirroweDefinition.Id, new SirroweLands(), MissionLayout.WaveAfter(0.25f, usher),
            MissionLayout.WaveAfter(0.55f, spotters));
    }
}
