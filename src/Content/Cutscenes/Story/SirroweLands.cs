using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The sky is open again, and only Dravmor is left.</summary>
internal sealed class SirroweLands : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.Roof(93).Arena();

    internal override float? Ending => 9.2f;

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(0f, 0f, -1.5f), heading: 0f);
        var sirrowe = scene.Loser(Role.Sirrowe, new(0f, 0f, 1.8f), 180f);

        scene.Shot(3.2f, sirrowe.Falling(-30f));
        sirrowe.Say("cancelled");
        scene.Light(new CityPalettes().Day, at: 0.8f, seconds: 2.5f);

        scene.Shot(2.4f, hero.Medium(25f));
        hero.Say("stairs", ActingClips.Point);

        scene.Shot(3.6f, hero.Full(60f), to: new(new(5f, 2.6f, -6f), new(0.5f, 1.4f, 0f), 44f));
        hero.Play(ActingClips.Listen);
        scene.Say(Role.Radio, "left");
    }
}
