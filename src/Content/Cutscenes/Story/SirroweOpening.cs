using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Sirrowe closes the sky.</summary>
internal sealed class SirroweOpening : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.Roof(93).Arena();

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(0f, 0f, -5f), heading: 0f);
        var sirrowe = scene.Enemy(Role.Sirrowe, new(0f, 14f, 3f), 180f, PersonalityClips.ProudIdle);

        scene.Shot(2.2f, new(new(1.6f, 1f, -8f), new(0f, 9f, 3f), 50f), to: new(new(1.6f, 1.4f, -8f), new(0f, 1.2f, 3f), 40f));
        sirrowe.DropTo(new(0f, 0f, 3f), 1.4f);
        scene.Sound(BossSounds.Thunderclap, at: 1.4f);
        scene.Effect(DustParticles.HardLanding, sirrowe.Position, at: 1.4f);

        scene.Shot(3.3f, sirrowe.Medium(-25f));
        sirrowe.Say("cleared", ActingClips.Point);

        scene.Shot(2.4f, hero.Medium(25f));
        hero.Say("falling", ActingClips.Shrug);

        scene.Shot(3f, sirrowe.Full(-15f));
        sirrowe.Say("help", ActingClips.Boast);
        scene.Title("title", at: 0.7f);

        scene.Shot(1f, hero.Over(sirrowe), to: hero.Behind());
        hero.Play(MeleeClips.Guard);
        sirrowe.Rest();
    }
}
