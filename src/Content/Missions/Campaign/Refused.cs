using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The last boss: Dravmor would rather duel than sign, and at dawn, as is proper.</summary>
internal sealed class Refused : MissionDefinition
{
    public override SpawnPointId Place => Places.MeridianPlaza.Arena();

    public override IndicatorType Indicator => IndicatorType.BossFight;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Dawn;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        layout.Prop(props.TollBooth, new(-5f, 0f, 10f), heading: 180f);
        layout.Prop(props.TollBooth, new(5f, 0f, 10f), heading: 180f);
        layout.Prop(props.Barrier, new(0f, 0f, 10f));
        layout.Crate(new(-9f, 0f, -2f), heading: 25f);
        layout.Crate(new(9f, 0f, -2f), heading: 60f);
        return BossDuel.Between(layout, new DravmorOpening(), DravmorDefinition.Id, new DravmorReads());
    }
}
