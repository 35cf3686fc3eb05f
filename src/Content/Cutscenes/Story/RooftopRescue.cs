using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Effects;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Valdric drops in to rescue somebody who isn't stuck.</summary>
internal sealed class RooftopRescue : CutsceneDefinition
{
    public static readonly Vector3 HookRack = new(3f, 0f, 10.5f);

    /// <summary>Where the couriers hang from the rack, head down.</summary>
    public static readonly IReadOnlyList<Vector3> Caught = [new(1.1f, 3.3f, 10.4f), new(3f, 3.3f, 10.4f), new(4.9f, 3.3f, 10.4f)];

    internal override SpawnPointId Place => Places.Roof(105).Arena();

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(0f, 0f, -6f), heading: 0f);
        var valdric = scene.Extra(Role.Valdric, new(9f, 12f, 4f), 235f, PersonalityClips.ProudIdle);
        var lookout = scene.Extra(Role.Grappler, new(-1.5f, 0f, 5f), 175f, IdleClips.ArmsFolded);
        var fisher = scene.Extra(Role.Grappler, new(1f, 0f, 6f), 185f, MeleeClips.Guard);
        scene.Prop(scene.Props.HookRack(), HookRack);
        foreach (var spot in Caught)
        {
            var courier = scene.Extra(Role.Courier, spot, 0f, StruggleClips.Wriggle);
            courier.MoveTo(courier.Position, 0f, angles: new(180f, 180f, 0f));
        }

        scene.Shot(2.2f, new(new(2.5f, 1f, -12f), new(4f, 4f, -2f), 56f), to: new(new(2.5f, 1.2f, -11f), new(1.2f, 1f, -4.6f), 42f));
        lookout.Hold(scene.Props.Hook(), HumanBone.RightHand, Vector3.Zero);
        fisher.Hold(scene.Props.Hook(), HumanBone.RightHand, Vector3.Zero);
        valdric.DropTo(new(2.2f, 0f, -4.2f), 1.3f);
        scene.Sound(Sounds.HeavyLand, 1.3f);
        scene.Effect(DustParticles.HardLanding, valdric.Position, 1.3f);
        hero.Face(valdric.Position, at: 1.2f);

        scene.Shot(3f, valdric.Full(-45f));
        valdric.Say("rescue", ActingClips.Talk);
        scene.Title("title", at: 0.6f, CutsceneSounds.TitleFanfare);

        scene.Shot(1.8f, hero.Medium(35f));
        hero.Say("stuck", ActingClips.Shrug);
        valdric.Face(lookout.Position, at: 1.2f);

        scene.Shot(3.6f, lookout.Full(15f));
        valdric.Say("hooks", ActingClips.Point);
        hero.Face(new(0f, 0f, 5f));
        hero.Play(MeleeClips.Guard);

        scene.Shot(3.2f, new(new(5.6f, 1f, 4.6f), new(2.6f, 2.3f, 10.4f), 46f));
        valdric.Say("couriers", ActingClips.Point);

        // From here the grapplers are ahead for a player who comes from the last mission's bridge.
        hero.MoveTo(new(9f, 0f, 3f), 0f, angles: Maths.Up * 275f);
        scene.Shot(1f, hero.Over(lookout, side: -1f), to: hero.Behind());
        scene.FadeOut();
    }
}
