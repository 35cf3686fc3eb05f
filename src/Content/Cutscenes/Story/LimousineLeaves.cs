using System.Numerics;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Missions.Chases;
using Skyline.Engine.Animation.Tweens;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Dravmor's limousine won't take the parcel, and leaves the hero at the kerb.</summary>
internal sealed class LimousineLeaves : CutsceneDefinition
{
    internal override SpawnPointId? Place => null;

    internal override void Direct(ShotList scene)
    {
        var car = scene.CarAtOrigin();
        var hero = scene.Hero(new(2.5f, 0f, -0.6f), heading: 270f);
        hero.Carry(scene.Props.Parcel(), seconds: 6.8f);

        scene.Shot(3.2f, new(new(1.5f, 5f, 13f), default, 40f), to: new(new(3.4f, 1.5f, 7f), default, 40f), scene.AimAtCar());
        hero.Play(ActingClips.Carry);
        scene.Say(Role.Radio, "car");

        var window = new Vector3(0.4f, 1.1f, -0.7f);
        scene.Shot(3.6f, new(new(3.4f, 1.6f, 3.2f), window with { X = 1.5f }, 44f));
        hero.Play(ActingClips.Carry);
        scene.Say(Role.Dravmor, "away");

        // The police are after him too.
        scene.Shot(2.2f, new(new(-2.4f, 0.7f, 7f), new(0.4f, 1f, 0f), 46f));
        scene.Sound(ChaseSounds.Siren);
        foreach (var (x, z) in new[] { (0f, -8f), (-3.4f, -12f) })
        {
            var police = scene.Prop(scene.Props.PatrolCar(), new(x, 0f, z - 26f));
            police.Show(seconds: 2.2f);
            police.MoveTo(new(x, 0f, z), 2.2f);
        }

        hero.Face(new(2.5f, 0f, 10f));
        car.MoveTo(new(0f, 0f, -0.8f), 0.9f);
        car.MoveTo(Vector3.Zero, 0.7f, ease: Ease.InQuad);

        // From where the player's camera takes over: on its way there from the last picture it would fly through the car.
        scene.Shot(1f, hero.Behind());
        scene.Add(new PlayerViewRebinder());
    }
}
