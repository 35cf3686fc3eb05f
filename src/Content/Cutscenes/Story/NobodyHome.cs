using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The limousine held only its driver, and a recording.</summary>
internal sealed class NobodyHome : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.ExchangeCourt.Arena();

    internal override float? Ending => 13.5f;

    internal override void Direct(ShotList scene)
    {
        scene.Prop(scene.Props.Limousine(), new(-0.6f, 0f, 4.6f), heading: 118f);
        scene.Effect([CutsceneProps.EngineSmoke], new(1.4f, 1f, 3.5f));
        var hero = scene.Hero(new(0f, 0f, -1.2f), heading: 0f);
        var driver = scene.Extra(Role.Driver, new(0f, 0f, 1.2f), 180f);
        driver.Hold(scene.Props.Recorder(), HumanBone.Chest, ActingClips.InHands);

        scene.Shot(3f, new(new(4.4f, 1.3f, -4.2f), new(0f, 1f, 2f), 48f), to: new(new(3.4f, 1.2f, -3.4f), new(0f, 1f, 2f), 46f));
        hero.Say("where", ActingClips.Talk);
        hero.Rest(at: 2.6f);
        driver.Play(ActingClips.Carry);

        scene.Shot(3.4f, driver.Medium(-25f));
        driver.Play(ActingClips.Read);
        scene.Say(Role.Dravmor, "recording");

        scene.Shot(3.5f, hero.Over(driver));
        driver.Say("tape", ActingClips.Carry);

        scene.Shot(3.6f, hero.CloseUp(25f));
        hero.Play(ActingClips.Listen);
        scene.Say(Role.Radio, "hide");
    }
}
