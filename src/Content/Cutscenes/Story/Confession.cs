using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Mrs Ombry leaves her desk to say who sent the parcel.</summary>
internal sealed class Confession : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.FerrySquare.Arena();

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(-3.6f, 0f, 0f), heading: 90f);
        var ombry = scene.Extra(Role.Ombry, new(2f, 0f, 0f), 90f, ActingClips.Confide);

        scene.Shot(3.2f, new(new(-5f, 4f, -7f), new(2f, 1f, 0f), 46f), to: new(new(-1f, 1.6f, -5f), new(1.2f, 1.1f, 0f), 40f));
        hero.WalkTo(new(0.2f, 0f, 0f), 2.7f);
        hero.Say("desk", at: 0.8f);
        ombry.Face(hero.Position, at: 2.2f, seconds: 0.9f);

        scene.Shot(4f, ombry.CloseUp(-25f));
        ombry.Say("posted");

        scene.Shot(2.2f, hero.CloseUp(25f));
        hero.Say("who", ActingClips.Shrug);

        scene.Shot(4f, hero.Over(ombry));
        hero.Rest();
        ombry.Say("brother");

        scene.Shot(2.6f, ombry.CloseUp(-20f));
        ombry.Say("forget");

        scene.Shot(3.6f, new(new(1.1f, 1.4f, -4f), new(1.1f, 1.1f, 0f), 40f), to: new(new(-2f, 4f, -8f), new(2f, 1.4f, 0f), 46f));
        hero.Say("never", PersonalityClips.ProudIdle);
    }
}
