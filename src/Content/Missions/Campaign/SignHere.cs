using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using static Skyline.Content.Missions.Shared.MissionLayout;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The last delivery: no enemies, only dinner.</summary>
internal sealed class SignHere : MissionDefinition
{
    public override SpawnPointId Place => Places.WillowGarden.Arena();

    public override IndicatorType Indicator => IndicatorType.ReachPoint;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout) => new TimelineCinematicReachPointAndFightMissionConfig
    {
        ReachPointConfig = Arrival(Place, DeliveryAssets.Reach),
        CutsceneHero = Role.Lead,
        CutscenePhase = new Dinner().Phase,
        ShowHideScreen = true,
        ShowHideScreenAfterCutscene = true,
        Waves = [],
    };
}
