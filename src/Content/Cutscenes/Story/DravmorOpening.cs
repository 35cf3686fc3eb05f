using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Engine.Animation;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The parcel has found Dravmor, who would rather fight than sign.</summary>
internal sealed class DravmorOpening : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.MeridianPlaza.Arena();

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(0f, 0f, -6f), heading: 0f);
        var dravmor = scene.Enemy(Role.Dravmor, new(0f, 0f, 3f), 0f, IdleClips.ArmsFolded);

        scene.Shot(3.8f, new(new(3.2f, 1f, -9.4f), new(0f, 3f, 3f), 50f), to: new(new(2.6f, 1.5f, -5f), new(0f, 1.4f, 2f), 42f));
        hero.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, seconds: 10.6f);
        hero.WalkTo(new(0f, 0f, -1.4f), 2.4f);
        hero.Play(ActingClips.Carry, at: 2.4f);
        hero.Say("late", at: 0.6f);
        dravmor.Face(hero.Position, at: 2f, seconds: 0.8f);

        scene.Shot(4.6f, dravmor.Medium(-25f));
        dravmor.Say("charter", ActingClips.Talk);

        scene.Shot(2.2f, hero.Medium(25f));
        hero.Say("sender");

        scene.Shot(3.5f, dravmor.CloseUp(-30f));
        dravmor.Say("nobody", ActingClips.Confide);
        hero.Rest();

        scene.Shot(2.2f, hero.CloseUp(25f));
        hero.Say("somebody");

        scene.Shot(3.2f, dravmor.Full(-20f));
        dravmor.Say("guard", DravmorClips.Salute with { Name = "Acting.Salute", Events = [] });
        dravmor.Play(DravmorClips.Stance, at: 0.7f);
        dravmor.HoldRapier();
        scene.Sound(BossSounds.BladeRing);
        scene.Title("title", at: 0.8f);

        scene.Shot(1f, hero.Over(dravmor), to: hero.Behind());
        hero.Play(MeleeClips.Guard);
    }
}
