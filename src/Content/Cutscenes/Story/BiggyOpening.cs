using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Biggy presents his wall.</summary>
internal sealed class BiggyOpening : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.FerrySquare.Arena();

    internal override void Direct(ShotList scene)
    {
        // Away from the clock tower, whose foot would be in the picture. Biggy begins the fight from where he stands here.
        scene.SetOrigin(new(6f, 0f, -9f), heading: 0f);
        var hero = scene.Hero(new(-4f, 0f, 0f), heading: 90f);
        var biggy = scene.Enemy(Role.Biggy, new(6f, 0f, 0f), 270f, PersonalityClips.HeavyIdle);

        scene.Shot(3.2f, new(new(-9f, 4f, -3f), new(20f, 3.5f, 0f), 50f), to: hero.Over(biggy));
        biggy.Say("closed", at: 0.4f);
        biggy.WalkTo(new(3f, 0f, 0f), 2.6f, at: 0.4f, PersonalityClips.HeavyWalk);

        scene.Shot(2.4f, hero.Medium(25f));
        hero.Say("march", ActingClips.Shrug);

        scene.Shot(3.6f, biggy.Full(-20f));
        biggy.Say("budget", ActingClips.Boast);
        scene.Title("title", at: 0.9f);

        scene.Shot(1f, hero.Over(biggy), to: hero.Behind());
        hero.Play(MeleeClips.Guard);
        biggy.Rest();
    }
}
