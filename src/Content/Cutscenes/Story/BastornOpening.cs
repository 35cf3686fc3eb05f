using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Bastorn explains how to do without bridges.</summary>
internal sealed class BastornOpening : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.Bridge(3);

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(-5f, 10f, 0f), heading: 90f);
        var bastorn = scene.Enemy(Role.Bastorn, new(3f, 0f, 0f), 90f, PersonalityClips.ArmouredIdle);

        scene.Shot(2f, new(new(16f, 1f, -34f), new(3f, 2.4f, 0f), 44f), to: new(new(13f, 2.4f, -25f), new(3f, 2f, 0f), 40f));
        scene.Sound(BossSounds.SteamBlast, at: 0.3f);

        scene.Shot(3.8f, bastorn.Medium(25f));
        bastorn.Say("boil", ActingClips.Talk);
        hero.DropTo(new(-5f, 0f, 0f), 0.6f, at: 1.9f);

        scene.Shot(2.8f, hero.Medium(25f));
        hero.Say("ducks", ActingClips.Point, at: 0.3f);
        bastorn.Face(hero.Position);

        scene.Shot(3.2f, bastorn.Full(-20f));
        bastorn.Say("soup", ActingClips.Boast);
        scene.Sound(BossSounds.SteamWhistle);
        scene.Title("title", at: 0.9f);

        scene.Shot(1f, hero.Over(bastorn), to: hero.Behind());
        hero.Play(MeleeClips.Guard);
        bastorn.Rest();
    }
}
