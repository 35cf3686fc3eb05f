using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The hero thinks that he has dealt with all the guards. Gromdar still sits on two.</summary>
internal sealed class GromdarsChairs : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.NorthgateYard.Arena();

    internal override float? Ending => 5.8f;

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(2.9f, 0f, 4.7f), heading: 60f);

        scene.Shot(2.2f, hero.CloseUp(25f));
        hero.Say("all", ActingClips.Talk);

        scene.Shot(3.6f, new(new(1.4f, 1.5f, -0.2f), new(4.6f, 1.05f, 6.4f), 40f));
        hero.Rest();
        scene.Say(Role.Gromdar, "chairs");
    }
}
