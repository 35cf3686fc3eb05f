using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Bosses.Morgen;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Morgen explains her free samples before a row of satisfied customers.</summary>
internal sealed class MorgenOpening : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.LanternMarket.Arena();

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(0f, 0f, -3f), heading: 0f);
        var morgen = scene.Enemy(Role.Morgen, new(0f, 0f, 2f), 180f, MorgenClips.Stance);

        scene.Shot(4.1f, new(new(5.5f, 2.2f, -1.5f), new(-0.5f, 1.2f, 5f), 50f), to: hero.Over(morgen));
        morgen.Say("breathe", ActingClips.Talk, at: 0.4f);

        // The customers stand behind her.
        scene.Shot(2.9f, new(new(2.6f, 1.5f, 3.4f), new(-2.6f, 1.1f, 7.4f), 44f));
        hero.Say("market");

        scene.Shot(4f, morgen.Medium(-25f));
        morgen.Say("happily", ActingClips.Boast);

        scene.Shot(2.7f, hero.Medium(25f));
        hero.Say("signatures", ActingClips.Shrug);

        scene.Shot(3.2f, morgen.CloseUp(-15f));
        morgen.Say("dose", MorgenClips.Stance);
        scene.Title("title", at: 0.9f);
        scene.Sound(BossSounds.Bubbles, at: 1.6f);

        scene.Shot(1f, hero.Over(morgen), to: hero.Behind());
        hero.Play(MeleeClips.Guard);
        morgen.Rest();
    }
}
