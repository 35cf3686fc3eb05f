using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The limousine held only its driver, and a recording.</summary>
internal sealed class NobodyHome : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.ExchangeCourt.Arena();

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(0f, 0f, -1.2f), heading: 0f);
        var driver = scene.Extra(Role.Driver, new(0f, 0f, 1.2f), 180f);

        scene.Shot(2.2f, hero.Medium(25f));
        hero.Say("where", ActingClips.Talk);

        scene.Shot(3.6f, hero.Over(driver));
        hero.Rest();
        driver.Say("tape", ActingClips.Shrug);

        scene.Shot(3.6f, hero.Full(-40f));
        hero.Play(ActingClips.Listen);
        driver.Rest();
        scene.Say(Role.Radio, "hide");
    }
}
