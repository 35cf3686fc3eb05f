using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Dravmor gives up his sword, and knows the handwriting.</summary>
internal sealed class DravmorReads : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.MeridianPlaza.Arena();

    internal override float? Ending => 15.6f;

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(0f, 0f, -1.6f), heading: 0f);
        var dravmor = scene.Loser(Role.Dravmor, new(0f, 0f, 1.4f), 180f);

        scene.Shot(3f, dravmor.Falling(-30f));
        dravmor.HoldRapier(seconds: 3f);
        dravmor.Say("touch");

        scene.Shot(3f, hero.Medium(25f));
        hero.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, seconds: 3f);
        hero.Say("handwriting", ActingClips.Carry);

        scene.Shot(3.8f, dravmor.Medium(-30f));
        hero.Rest();
        dravmor.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, seconds: 3.8f);
        dravmor.Say("sister", ActingClips.Read);

        scene.Shot(2.8f, hero.CloseUp(25f));
        hero.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands);
        hero.Say("garden", ActingClips.Carry);

        scene.Shot(3f, dravmor.CloseUp(-20f));
        dravmor.Play(ActingClips.Listen);
        dravmor.Say("hat", at: 0.5f);
    }
}
