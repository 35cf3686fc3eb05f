using Skyline.Content.Audio;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation.Tweens;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The stopped van gives Mrs Ombry's lunch back, or most of it.</summary>
internal sealed class StolenLunch : CutsceneDefinition
{
    internal override SpawnPointId? Place => null;

    internal override float? Ending => 11.3f;

    internal override void Direct(ShotList scene)
    {
        scene.CarAtOrigin();
        var lunch = scene.Prop(scene.Props.Lunch(), new(0f, 1.38f, -2.75f));
        var hero = scene.Hero(new(0f, 0f, -6.6f), heading: 0f);

        // In front of the van, which hides him when the cutscene ends and he vanishes.
        var driver = scene.Extra(Role.Driver, new(-0.2f, 0f, 3.9f), -15f);

        scene.Shot(2.2f, new(new(-2.3f, 1.5f, -9.4f), new(0.2f, 1.25f, -4.4f), 46f));
        lunch.Show(seconds: 1.2f);
        hero.Play(ActingClips.Reel, at: 0.2f, fade: 0.1f);
        scene.Strand(hero, lunch, at: 0.32f, seconds: 0.5f);
        lunch.MoveTo(new(0f, 1.15f, -6.2f), 0.4f, at: 0.8f, Ease.Linear, arc: 0.9f, angles: new(0f, 360f, 0f));
        hero.Play(ActingClips.Carry, at: 1.2f, fade: 0.1f);
        hero.Carry(scene.Props.Lunch(), at: 1.2f);
        scene.Sound(Sounds.Land, at: 1.2f);

        scene.Shot(3.5f, hero.Medium(25f));
        hero.Play(ActingClips.Read);
        scene.Say(Role.Radio, "noodles");

        scene.Shot(2.6f, driver.Medium(20f));
        driver.Say("egg", ActingClips.Shrug);

        scene.Shot(3f, new(new(-2.1f, 1.2f, -10.2f), new(0f, 1.2f, -4f), 44f));
        hero.Face(new(-5f, 0f, -9f), seconds: 0f);
        hero.Play(ActingClips.Carry);
        scene.Say(Role.Radio, "down");
    }
}
