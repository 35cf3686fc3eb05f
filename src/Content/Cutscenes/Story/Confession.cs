using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Tweens;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Mrs Ombry leaves her desk for a bench by the canal, with the pile of parcels, to say who sent the one.</summary>
internal sealed class Confession : CutsceneDefinition
{
    /// <summary>The bridge beside the bench.</summary>
    public static readonly SpawnPointId Quay = Places.Bridge(2);

    internal override SpawnPointId Place => Quay;

    internal override void Direct(ShotList scene)
    {
        // The second bench north of the bridge lies 3.5 m west of here.
        scene.SetOrigin(new(-27f, 0f, 44f), heading: 0f);
        foreach (var parcel in new Vector3[] { new(-3.5f, 0.68f, 0.5f), new(-3.5f, 0.68f, -0.1f), new(-3.48f, 1.04f, 0.2f) })
        {
            scene.Prop(scene.Props.Parcel(), parcel, heading: parcel.Z * 40f);
        }

        // The two stand at the very edge of the quay, out of the pedestrians' way.
        var ferry = scene.Prop(scene.Props.Ferry(), new(12f, CityPlan.WaterHeight - 0.4f, -12f));
        var hero = scene.Hero(new(1.9f, 0f, -5f), heading: 0f);
        var ombry = scene.Extra(Role.Ombry, new(1.9f, 0f, 0.6f), 90f, ActingClips.Carry);
        ombry.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, seconds: 16.7f);

        scene.Shot(
            3.6f, new(new(0.2f, 2.8f, -10f), new(0.4f, 0.9f, 0f), 46f), to: new(new(-1.6f, 1.6f, -4.6f), new(1.6f, 1.2f, -0.3f), 40f));
        ferry.MoveTo(ferry.Position + new Vector3(0f, 0f, 30f), seconds: 21f, ease: Ease.Linear);
        hero.WalkTo(new(1.9f, 0f, -1.3f), 2.7f);
        hero.Say("desk", at: 0.8f);
        ombry.Face(hero.Position, at: 2.2f, seconds: 0.9f);

        scene.Shot(4f, ombry.Medium(30f));
        ombry.Play(ActingClips.Read);
        ombry.Say("posted");

        scene.Shot(2.5f, hero.CloseUp(-30f));
        hero.Say("who", ActingClips.Shrug);

        scene.Shot(4f, hero.Over(ombry, side: -1f));
        hero.Rest();
        ombry.Say("brother");

        scene.Shot(2.6f, ombry.CloseUp(25f));
        ombry.Say("forget", ActingClips.Carry);

        scene.Shot(
            4.2f, new(new(-2.4f, 1.5f, -3.6f), new(1.9f, 1.2f, 0f), 42f), to: new(new(-4.8f, 2f, -5.6f), new(1.9f, 1.5f, 0f), 46f));
        scene.FadeOut();
        ombry.Play(ActingClips.Confide);
        hero.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, seconds: 4.2f);
        hero.Say("never", ActingClips.Carry);
    }
}
