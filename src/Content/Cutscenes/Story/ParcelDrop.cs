using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Tweens;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The first seconds of the game: high on the tower, Velkar fishes a very late parcel out of the air.</summary>
internal sealed class ParcelDrop : CutsceneDefinition
{
    internal override SpawnPointId Place => SwingStunts.TowerDive.Place;

    internal override void Direct(ShotList scene)
    {
        scene.SetOrigin(SwingStunts.TowerDive.Start, SwingStunts.TowerDive.Heading);
        var hero = scene.Hero(Vector3.Zero, heading: 0f);
        var parcel = scene.Prop(scene.Props.Parcel(), new(0.4f, 9f, 4.5f));

        scene.Shot(4.5f, new(new(34f, 16f, 46f), new(0f, -4f, 0f), 50f), to: new(new(4f, 1.6f, 6f), new(0f, 0.9f, 0f), 42f));
        scene.Title("title", at: 0.8f, CutsceneSounds.TitleFanfare);
        scene.Say(Role.Radio, "parcel", at: 1.8f);
        hero.Play(ActingClips.Listen, at: 2f);

        scene.Shot(1.8f, hero.CloseUp(-25f));
        hero.Say("late");

        scene.Shot(2.8f, hero.Medium(20f));
        scene.Say(Role.Radio, "thirty");
        hero.Play(ActingClips.LookUp, at: 1.2f);

        scene.Shot(2f, new(new(-6.5f, 1.2f, 3.4f), new(0f, 1.6f, 2f), 46f));
        parcel.Show(seconds: 1.65f);
        parcel.MoveTo(new(0.3f, 1.2f, 4.5f), 0.85f, ease: Ease.InSine, angles: new(200f, 60f, 30f));
        parcel.MoveTo(new(0.3f, 0.3f, 4.3f), 0.35f, ease: Ease.OutQuad, angles: new(260f, 70f, 40f));
        parcel.MoveTo(new(0f, 1.2f, 0.4f), 0.45f, ease: Ease.Linear, arc: 0.7f, angles: new(720f, 0f, 0f));
        hero.Play(ActingClips.Reel, at: 0.55f, fade: 0.1f);
        scene.Strand(hero, parcel, at: 0.67f, seconds: 0.7f);
        scene.SlowMotion(0.6f, 1.05f, speed: 0.35f);
        hero.Play(ActingClips.Carry, at: 1.6f, fade: 0.1f);
        hero.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, at: 1.65f, seconds: 3.35f);
        scene.Sound(Sounds.Land, at: 1.65f);

        scene.Shot(3f, hero.Medium(-20f));
        hero.Say("label", ActingClips.Read);

        // From here the goal will lie ahead after the swing, as the player's view keeps this heading.
        scene.Shot(2.4f, new(new(2.4f, 2f, -2f), new(0f, 0.9f, 1.6f), 54f), to: new(new(1f, 2.4f, -3f), new(-0.2f, 0.4f, 3f), 54f));
        hero.Rest();
        scene.Say(Role.Radio, "down");
    }
}
