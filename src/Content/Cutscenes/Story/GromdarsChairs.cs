using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The hero has dealt with all the guards, but for those that Gromdar sits on.</summary>
internal sealed class GromdarsChairs : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.NorthgateYard.Arena();

    internal override void Direct(ShotList scene)
    {
        scene.Prop(scene.Props.BrokenGate(), GromdarsLunch.Gate.Position, GromdarsLunch.Gate.Heading);
        var hero = scene.Hero(new(2.9f, 0f, 4.7f), heading: 60f);
        var gromdar = scene.Extra(Role.Gromdar, GromdarsLunch.Seat.Position, GromdarsLunch.Seat.Heading, IdleClips.Lunch);
        gromdar.Hold(scene.Props.Sandwich(), HumanBone.RightFingers, Vector3.Zero);
        foreach (var (position, heading) in GromdarsLunch.Seated)
        {
            scene.Extra(Role.Guard, position, heading).Play(ReactionClips.GroundHit with { Name = "Acting.Lying", Events = [] }, fade: 0f);
        }

        scene.Shot(2.2f, hero.Medium(25f));
        hero.Say("all", ActingClips.Talk);

        scene.Shot(3.6f, new(new(1.4f, 1.5f, -0.2f), new(4.6f, 1.05f, 6.4f), 40f));
        hero.Rest();
        gromdar.Say("chairs");
    }
}
