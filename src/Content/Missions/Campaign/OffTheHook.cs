using Skyline.Content.Characters.Clips;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Stunts;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using static Skyline.Content.Missions.Shared.MissionLayout;

namespace Skyline.Content.Missions.Campaign;

/// <summary>A stunt on a crane's hook, and then on to the nearest bridge.</summary>
internal sealed class OffTheHook : MissionDefinition
{
    public override SpawnPointId Place => SwingStunts.CraneHook.Place;

    public override IndicatorType Indicator => IndicatorType.ReachPoint;

    public override bool IsBriefedOnStart => false;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.StartPlayerAt(SwingStunts.CraneHook.Start, SwingStunts.CraneHook.Heading);

        // Two collectors have begun to put a booth on it.
        layout.Prop(layout.Props.TollBooth, new(6f, 0f, 8.6f), heading: 180f);
        layout.Prop(layout.Props.Barrier, new(9f, 0f, 9f));
        layout.Crate(new(3.4f, 0f, 9f), heading: 20f);
        layout.Bystander(ThugDefinition.Red, new(1.6f, 0f, 6.2f), heading: 100f, CommonAnimations.Pastimes[0]);
        layout.Bystander(ThugDefinition.Blue, new(3.2f, 0f, 6f), heading: 280f, CommonAnimations.FoldArms);
        return new CinematicReachPointMissionConfig
        {
            CharacterInCutscene = Role.Lead,
            CinematicAnimation = Triggers.BehaviourScenario[2],
            WebIntro = SwingStunts.CraneHook.CreateLesson(),
            ReachPointConfig = Arrival(Place, DeliveryAssets.Reach),
        };
    }
}
