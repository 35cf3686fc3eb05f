using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;
using static Skyline.Content.Missions.Shared.MissionLayout;

namespace Skyline.Content.Missions.Campaign.Chain5Charter;

/// <summary>The last delivery: no enemies, only dinner, for which the table is laid.</summary>
internal sealed class SignHere : MissionDefinition
{
    private static readonly PropDefinition Table = new(static props =>
        props.Solid(nameof(DinnerTable), DinnerTable.Build(), new Vector3(6f, 0.8f, 1.3f)));

    public override SpawnPointId Place => Places.WillowGarden.Arena();

    public override IndicatorType Indicator => IndicatorType.ReachPoint;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Evening;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props[Table], new(0f, 0f, 3f));
        return new TimelineCinematicReachPointAndFightMissionConfig
        {
            ReachPointConfig = Arrival(Place, DeliveryAssets.Reach),
            CutsceneHero = Role.Lead,
            Waves = [],
            ShowFadeScreenBeforeCompleteCutscene = true,
            CutsceneAfterFightPhase = new Dinner().Phase,
        };
    }
}
