using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>On the quay, Mrs Ombry says who sent the parcel; the rest of the morning's pile has come along.</summary>
internal sealed class Confession : CutsceneDefinition
{
    private static readonly Vector3[] Pile =
        [new(0f, 0f, 0f), new(0.42f, 0f, 0f), new(0.84f, 0f, 0f), new(0.2f, 0.36f, 0f), new(0.62f, 0.36f, 0f), new(0.4f, 0.72f, 0f)];

    internal override SpawnPointId Place => Places.FerrySquare.Arena();

    internal override void Direct(ShotList scene)
    {
        scene.SetOrigin(new(42f, 0f, 0f), heading: 0f);
        foreach (var (index, place) in Pile.Index())
        {
            scene.Prop(scene.Props.Parcel(), place + new Vector3(2.2f, 0.18f, 1.1f), heading: index * 37f % 24f - 12f);
        }

        var hero = scene.Hero(new(-3.6f, 0f, 0f), heading: 90f);
        var ombry = scene.Extra(Role.Ombry, new(2f, 0f, 0f), 90f, ActingClips.Confide);

        scene.Shot(3.2f, new(new(-5f, 4f, -7f), new(2f, 1f, 0f), 46f), to: new(new(-1f, 1.6f, -5f), new(1.2f, 1.1f, 0f), 40f));
        hero.WalkTo(new(0.2f, 0f, 0f), 2.7f);
        hero.Say("desk", at: 0.8f);
        ombry.Face(hero.Position, at: 2.2f, seconds: 0.9f);

        scene.Shot(4f, ombry.Medium(-25f));
        ombry.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, seconds: 4f);
        ombry.Play(ActingClips.Read);
        ombry.Say("posted");

        scene.Shot(2.2f, hero.CloseUp(25f));
        hero.Say("who", ActingClips.Shrug);

        scene.Shot(4f, hero.Over(ombry));
        hero.Rest();
        ombry.Rest();
        ombry.Say("brother");

        scene.Shot(2.6f, ombry.CloseUp(-20f));
        ombry.Say("forget");

        scene.Shot(3.6f, new(new(1.1f, 1.4f, -4f), new(1.1f, 1.1f, 0f), 40f), to: new(new(-2f, 4f, -8f), new(2f, 1.4f, 0f), 46f));
        hero.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, seconds: 3.6f);
        hero.Say("never", ActingClips.Carry);
    }
}
