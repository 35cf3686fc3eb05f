using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The ending: the parcel is opened and signed for, and everybody stays to eat.</summary>
internal sealed class Dinner : CutsceneDefinition
{
    private static readonly Color[] FireworkColors =
        [Color.Hex(0xFFC531), Color.Hex(0xFF6A4D), Color.Hex(0x2BE0BF), Color.Hex(0xA27BFF)];

    internal override SpawnPointId Place => Places.WillowGarden.Arena();

    internal override float? Ending => 27.1f;

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(-1.2f, 0f, -1.2f), heading: 45f);
        var dravmor = scene.Extra(Role.Dravmor, new(0f, 0f, 0f), 225f, IdleClips.ArmsFolded);
        var ombry = scene.Extra(Role.Ombry, new(1.5f, 0f, -0.5f), 260f, ActingClips.Confide);
        Actor[] guests =
        [
            scene.Extra(Role.Quillon, new(-2.6f, 0f, 4.2f), 165f, PersonalityClips.SpringyIdle),
            scene.Extra(Role.Ylvra, new(-1.2f, 0f, 4.2f), 175f, PersonalityClips.GracefulIdle),
            scene.Extra(Role.Valdric, new(1f, 0f, 4.2f), 185f, PersonalityClips.ProudIdle),
            scene.Extra(Role.Tolvark, new(2.4f, 0f, 4.3f), 195f, PersonalityClips.ArmouredIdle),
            scene.Extra(Role.Gromdar, new(-4.6f, 0f, 3.4f), 140f, PersonalityClips.HeavyIdle),
        ];

        scene.Shot(3.6f, new(new(4f, 6f, -12f), new(0f, 1f, 1f), 44f), to: new(new(1.2f, 1.8f, -6f), new(0f, 1.3f, 0.5f), 40f));
        hero.Say("parcel", ActingClips.Carry, at: 0.6f);
        hero.Play(ActingClips.Carry);
        hero.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, seconds: 3.6f);

        scene.Shot(3.8f, dravmor.Medium(-35f));
        hero.Rest();
        dravmor.Hold(scene.Props.Mittens(), HumanBone.Chest, ActingClips.InHands + new Vector3(0f, 0.05f, 0.05f), seconds: 7f);

        // The wrapping is the charter.
        dravmor.Hold(scene.Props.Paper(), HumanBone.Chest, ActingClips.InHands, seconds: 16f);
        dravmor.Say("mittens", ActingClips.Read);

        scene.Shot(3.2f, ombry.CloseUp(-40f));
        ombry.Say("wrapping", ActingClips.Talk);
        dravmor.Face(ombry.Position);

        scene.Shot(3.6f, dravmor.CloseUp(35f));
        dravmor.Hold(scene.Props.Card(), HumanBone.Chest, ActingClips.InHands + new Vector3(0f, 0.08f, 0.05f), seconds: 3.6f);
        dravmor.Say("card", ActingClips.Read);

        scene.Shot(2.4f, ombry.CloseUp(-40f));
        ombry.Say("cold", ActingClips.Confide);
        dravmor.Face(hero.Position);

        scene.Shot(3f, new(new(0.5f, 1.6f, -4.2f), new(-0.4f, 1.45f, -0.5f), 36f));
        hero.Say("sign", ActingClips.Talk);
        dravmor.Play(ActingClips.Sign, at: 1f);

        scene.Shot(7.5f, new(new(0.6f, 2f, -6f), new(0.6f, 1.5f, 1f), 44f), to: new(new(0.4f, 1.7f, -6.8f), new(0.3f, 2.2f, 1f), 54f));
        scene.Title("title", at: 1.4f, CutsceneSounds.TitleFanfare);
        scene.Say(Role.Ombry, "night", at: 3.2f);
        dravmor.Play(ActingClips.Carry);
        dravmor.Hold(scene.Props.Mittens(), HumanBone.Chest, ActingClips.InHands + Maths.Up * 0.05f);
        foreach (var (index, actor) in guests.Append(hero).Index())
        {
            actor.Play(IdleClips.Cheer, at: index * 0.13f);
        }

        foreach (var actor in new[] { hero, dravmor, ombry })
        {
            actor.Face(new(0f, 0f, -10f), seconds: 0.6f);
        }

        for (var i = 0; i < 19; i++)
        {
            var (position, at) = (new Vector3((i * 7 % 10 - 4.5f) * 3.6f, 10f + i * 3 % 4 * 2f, 22f), 0.6f + i * 0.5f);
            scene.Effect(CutsceneProps.Firework(FireworkColors[i % FireworkColors.Length]), position, at);
            scene.Sound(CutsceneSounds.Firework, at);
        }
    }
}
