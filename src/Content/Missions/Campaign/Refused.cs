using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The last boss: Dravmor would rather duel than sign.</summary>
internal sealed class Refused : MissionDefinition
{
    private static readonly Talk Before = new("Refused.Before", Talk.Hero, Dravmor, Talk.Hero, Dravmor, Talk.Hero, Dravmor);
    private static readonly Talk After = new("Refused.After", Dravmor, Talk.Hero, Dravmor, Talk.Hero, Dravmor);

    public override SpawnPointId Place => Places.MeridianPlaza.Arena();

    public override IndicatorType Indicator => IndicatorType.BossFight;

    private static TalkLine Dravmor => Talk.Says(DravmorDefinition.Id);

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var props = layout.Props;
        layout.Prop(props.TollBooth, new(-5f, 0f, 10f), heading: 180f);
        layout.Prop(props.TollBooth, new(5f, 0f, 10f), heading: 180f);
        layout.Prop(props.Barrier, new(0f, 0f, 10f));
        layout.Crate(new(-9f, 0f, -2f), heading: 25f);
        layout.Crate(new(9f, 0f, -2f), heading: 60f);

        // The parcel is his, and so is every line.
        return layout.BossFight(DravmorDefinition.Id, new(0f, 0f, 3f), Before, After) with { SetCharacterConfig = new(Role.Lead) };
    }
}
