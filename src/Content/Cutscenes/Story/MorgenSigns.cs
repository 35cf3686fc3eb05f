using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Animation;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Morgen kneels before the still that fell with her, and feels like signing something.</summary>
internal sealed class MorgenSigns : CutsceneDefinition
{
    /// <summary>Where the toppled still lies, from the mission's place.</summary>
    public static readonly Vector3 Still = new(4.6f, 0f, 7f);

    internal override SpawnPointId Place => Places.LanternMarket.Arena();

    internal override float? Ending => 15.5f;

    internal override void Direct(ShotList scene)
    {
        var morgen = scene.Loser(Role.Morgen, Still + new Vector3(1.2f, 0f, -1.35f), 190f);
        var hero = scene.Hero(morgen.Position + new Vector3(-0.6f, 0f, -2.2f), heading: 15f);

        scene.Shot(4.5f, morgen.Falling(-35f));
        morgen.Say("inhaled");
        morgen.Play(ActingClips.KneelDizzy, at: 1.3f);

        scene.Shot(3.7f, hero.Medium(25f));
        hero.Hold(scene.Props.Paper(), HumanBone.Chest, ActingClips.InHands, seconds: 3.7f);
        hero.Say("void", ActingClips.Carry);

        scene.Shot(4.3f, morgen.Low(-32f));
        hero.Rest();
        morgen.Hold(scene.Props.Paper(), HumanBone.Chest, ActingClips.InHands);
        morgen.Say("gladly", ActingClips.KneelAndSign);

        // Her customers are awake, and the sky is back.
        scene.Shot(3f, new(hero.Position + new Vector3(2.4f, 1.1f, -2.2f), hero.Position + new Vector3(-1.4f, 1.5f, 2f), 50f));
        hero.Say("air", ActingClips.Talk);
    }
}
