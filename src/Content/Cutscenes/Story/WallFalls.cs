using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.City.Water;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Biggy is beaten, and the wall along the canal turns out to have been built to his budget.</summary>
internal sealed class WallFalls : CutsceneDefinition
{
    private const float WallX = 85.5f;
    private const float PanelLength = 20f;

    internal override SpawnPointId Place => Places.FerrySquare.Arena();

    internal override float? Ending => 13.7f;

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(-1.5f, 0f, 0f), heading: 90f);
        var biggy = scene.Loser(Role.Biggy, new(2f, 0f, 0f), 270f);

        scene.Shot(3.5f, biggy.Falling(-30f));
        biggy.Say("stands");

        scene.Shot(2.2f, hero.Medium(25f));
        hero.Hold(scene.Props.Bolts(), HumanBone.Chest, ActingClips.InHands, seconds: 2.2f);
        hero.Say("bolts", ActingClips.Carry);

        scene.Shot(5f, new(new(50f, 7f, -38f), new(WallX, 7f, 4f), 55f), to: new(new(54f, 12f, -32f), new(WallX + 8f, 5f, 8f), 55f));
        scene.HideBarrier(District.Chinatown);
        scene.Say(Role.Biggy, "extra");
        for (var i = 0; i < 12; i++)
        {
            var (foot, at) = (new Vector3(WallX, 0f, -44f + i * PanelLength), 1.3f + i * 0.3f);
            var panel = scene.Prop(scene.Props.WallPanel(), foot);
            panel.Show();
            panel.MoveTo(foot - new Vector3(3f, 4.5f, 0f), 1.3f, at, Ease.InCubic, angles: new(0f, 0f, 88f));
            scene.Effect(WaterEffects.SplashParticles, foot + new Vector3(-10f, CityPlan.WaterHeight, 0f), at + 1.25f, scale: 5f);
            var sparks = scene.Prop(scene.Props.Arc(PanelLength), foot + Maths.Up * 15f);
            sparks.Show(seconds: at);
            if (i % 3 == 0)
            {
                scene.Sound(CutsceneSounds.Collapse, at + 1.1f);
            }
        }

        // The other bank of the canal is in the picture behind him.
        hero.Face(new(-20f, 0f, 0f));
        scene.Shot(3f, hero.Full(-24f));
        hero.Play(ActingClips.Listen);
        scene.Say(Role.Radio, "open");
    }
}
