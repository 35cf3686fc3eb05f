using Skyline.Content.Characters.Clips;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Props;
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

        // Collectors have just put a gate on it, which doesn't last.
        foreach (var side in new[] { -1f, 1f })
        {
            layout.Prop(layout.Props.TollBooth, new(2.6f, 0f, side * 4.6f), heading: side * 90f).Add(new FlimsyBooth());
            layout.Loiterer(ThugDefinition.Red, new(1f, 0f, side * 2.4f), heading: 270f, CommonAnimations.FoldArms);
            layout.Loiterer(ThugDefinition.Blue, new(2.2f, 0f, side * 7.2f), heading: 270f - side * 30f, CommonAnimations.Pastimes[0]);
        }

        return new CinematicReachPointMissionConfig
        {
            CharacterInCutscene = Role.Lead,
            CinematicAnimation = Triggers.BehaviourScenario[2],
            WebIntro = SwingStunts.CraneHook.CreateLesson(),
            ReachPointConfig = Arrival(Place, DeliveryAssets.Reach),
        };
    }
}
