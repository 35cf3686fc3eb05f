using System.Numerics;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation.Tweens;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Dravmor's limousine won't take the parcel.</summary>
internal sealed class LimousineLeaves : CutsceneDefinition
{
    internal override SpawnPointId? Place => null;

    internal override void Direct(ShotList scene)
    {
        var car = scene.CarAtOrigin();

        scene.Shot(3.2f, new(new(2.5f, 9f, 16f), default, 40f), to: new(new(2.6f, 1f, 8f), default, 40f), scene.AimAtCar());
        scene.Say(Role.Radio, "car");

        scene.Shot(3.4f, new(new(4.6f, 1.2f, 2.5f), new(0f, 1f, 0f), 42f), to: new(new(4.6f, 1.2f, -1.5f), new(0f, 1f, -1f), 42f));
        scene.Say(Role.Dravmor, "away");

        scene.Shot(1.6f, new(new(-2.4f, 0.6f, 7f), new(0f, 0.9f, 0f), 46f));
        car.MoveTo(new(0f, 0f, -0.8f), 0.9f);
        car.MoveTo(Vector3.Zero, 0.7f, ease: Ease.InQuad);
    }
}
