/*
 * Builds a mission that starts with a swing from a crane's hook and ends at a point to reach.
 * Build places two toll booths with four collectors around them, then registers what happens on
 * winning: dust, startled collectors and, a moment later, broken booths. The lists of booths and
 * collectors are captured by those callbacks, so they stay in use after Build returns.
 */
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Flow.Types.Cinematic;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Units.Props;
using Skyline.Utilities.Coroutines;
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
        List<SceneObject> booths = [];
        List<Bystander> collectors = [];
        // Each pass adds one booth and two collectors at mirrored z: booths at -4.6 and 4.6, with
        // the outer collectors turned 30 degrees opposite ways, to 300 and 240.
        foreach (var side in new[] { -1f, 1f })
        {
            booths.Add(layout.Prop(layout.Props.TollBooth, new(2.6f, 0f, side * 4.6f), heading: side * 90f));
            collectors.Add(layout.Loiterer(
                ThugDefinition.Red, new(1f, 0f, side * 2.4f), heading: 270f, CommonAnimations.FoldArms, attention: 0f));
            collectors.Add(layout.Loiterer(
                ThugDefinition.Blue, new(2.2f, 0f, side * 7.2f), heading: 270f - side * 30f, CommonAnimations.Pastimes[0], attention: 0f));
        }

        // He lands so hard between them that they fall apart.
        var landing = new Vector3(2.6f, 0f, -0.8f);
        // Holds the dust effects at the landing point, the same vector that places the hero in the
        // last picture.
        var shock = layout.Marker("Shock", landing, heading: 0f);
        // One effect per entry in HardLanding, silent until the win plays them together.
        var waves = Array.ConvertAll(DustParticles.HardLanding, wave => shock.Add(new ParticleEffect(wave) { PlaysOnEnable = false }));
        layout.OnWin(
            () =>
            {
                Array.ForEach(waves, static wave => wave.Play());
                collectors.ForEach(static collector => collector.React());
                // The first dust effect runs the wait, so HardLanding must not be empty. Booths
                // are checked after the 0.12 seconds, which skips those already broken by then.
                waves[0].WaitAndStart(0.12f, () => booths.FindAll(static booth => booth.IsAlive)
                    .ForEach(static booth => booth.Require<BreakableObject>().TakeHit(new DamageObject())));
            },
            new LastPicture(Camera: new(7.6f, 1.7f, 1.6f), Sight: new(0f, 1.8f, -0.4f), Hero: (landing, 80f))
            {
                Drop = 5f, Move = Triggers.Land[2],
            });
        // The condition holds only once both booths are gone, whether they broke earlier or in the
        // landing.
        layout.Call(1, _ => booths.TrueForAll(static booth => !booth.IsAlive));
        return new CinematicReachPointMissionConfig
        {
            CharacterInCutscene = Role.Lead,
            CinematicAnimation = Triggers.BehaviourScenario[2],
            WebIntro = SwingStunts.CraneHook.CreateLesson(),
            ReachPointConfig = Arrival(Place, DeliveryAssets.Reach),
        };
    }
}
