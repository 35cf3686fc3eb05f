using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Bastorn runs out of steam, and Ylvra has read the parcel's postmark.</summary>
internal sealed class BastornCoolsDown : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.Bridge(3);

    internal override float? Ending => 11.8f;

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(-1.5f, 0f, 0f), heading: 90f);
        var bastorn = scene.Loser(Role.Bastorn, new(2f, 0f, 0f), 270f);
        var ylvra = scene.Extra(Role.Ylvra, new(-2.5f, 0f, 2.4f), 160f, PersonalityClips.GracefulIdle);

        scene.Shot(3f, bastorn.Falling(-30f));
        bastorn.Say("tea");
        scene.Sound(BossSounds.SteamBlast);

        scene.Shot(3.8f, ylvra.Full(-44f));
        ylvra.Show(at: 0.3f);
        scene.Effect(PickupParticles.HeroChange, ylvra.Position + Maths.Up, at: 0.2f);
        scene.Sound(Sounds.HeroChange, at: 0.2f);
        ylvra.Hold(scene.Props.Parcel(), HumanBone.Chest, ActingClips.InHands, at: 0.3f);
        ylvra.Say("postmark", ActingClips.Read, at: 0.3f);
        hero.Face(ylvra.Position, at: 0.5f);

        scene.Shot(2.2f, hero.CloseUp(35f));
        hero.Say("sender", ActingClips.Listen);

        scene.Shot(2.8f, hero.Medium(45f));
        scene.Say(Role.Radio, "ferry", at: 0.6f);
    }
}
