using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Cutscenes.Story;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Stunts;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using static Skyline.Content.Missions.Shared.MissionLayout;

namespace Skyline.Content.Missions.Campaign.Chain1Parcel;

/// <summary>The opening: Velkar gets the parcel on the tower, learns to swing on the way down, and carries on to the park.</summary>
internal sealed class LateAgain : MissionDefinition
{
    public override SpawnPointId Place => SwingStunts.TowerDive.Place;

    public override IndicatorType Indicator => IndicatorType.ReachPoint;

    public override CompleteScreenType RewardScreen => CompleteScreenType.None;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.StartPlayerAt(SwingStunts.TowerDive.Start, SwingStunts.TowerDive.Heading);
        return new TimelineWebIntroTutorialMissionConfig
        {
            ShowHideScreen = true,
            CutsceneHero = Role.Lead,
            CutscenePhase = new ParcelDrop().Phase,
            WebIntro = SwingStunts.TowerDive.CreateLesson(),
            ReachPointConfig = Arrival(Place, within: 9f),
            ShowFadeScreenOnComplete = true,
        };
    }
}
