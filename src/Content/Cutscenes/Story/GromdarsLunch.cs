using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Effects;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Two guards tell a docker that the yard is closed.</summary>
internal sealed class GromdarsLunch : CutsceneDefinition
{
    /// <summary>The yard's entrance, through which Gromdar walks to fetch his lunch.</summary>
    public static readonly (Vector3 Position, float Heading) Gate = (new(6.4f, 0f, 7.8f), 180f);

    /// <summary>Where Gromdar sits on two guards during the fight.</summary>
    public static readonly (Vector3 Position, float Heading) Seat = (new(5.2f, 0f, 6.4f), 215f);

    public static readonly IReadOnlyList<(Vector3 Position, float Heading)> Seated =
        [(new(5.15f, 0.03f, 6.35f), 305f), (new(5.45f, 0.03f, 6.75f), 305f)];

    internal override SpawnPointId Place => Places.NorthgateYard.Arena();

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(-8f, 12f, -1f), heading: 90f);
        var gromdar = scene.Extra(Role.Gromdar, new(-1f, 0f, 1f), 90f, PersonalityClips.HeavyIdle);
        Actor[] guards = [scene.Extra(Role.Guard, new(2f, 0f, 0.2f), 285f), scene.Extra(Role.Guard, new(2.2f, 0f, 1.9f), 255f)];

        var gate = scene.Prop(scene.Props.Gate(), Gate.Position, Gate.Heading);
        var brokenGate = scene.Prop(scene.Props.BrokenGate(), Gate.Position, Gate.Heading);

        scene.Shot(2.6f, new(new(-1.2f, 1.5f, -3.6f), new(1f, 1.5f, 0.8f), 58f));
        guards[0].Say("closed", ActingClips.Point);

        scene.Shot(3f, gromdar.Full(50f));
        gromdar.Say("lunch", ActingClips.Talk);
        scene.Title("title", at: 0.8f, CutsceneSounds.TitleFanfare);

        scene.Shot(2.6f, new(new(0f, 1.4f, -7.5f), new(1f, 2f, 1f), 52f));
        gromdar.Play(PowerClips.GroundSlam with { Name = "Acting.Slam", Events = [] }, fade: 0.1f);
        var hit = PowerClips.GroundSlam.HitTime();
        scene.Sound(Sounds.HeavyLand, hit);
        scene.Effect(DustParticles.HardLanding, new(0.6f, 0f, 1f), hit);
        foreach (var guard in guards)
        {
            guard.Play(ReactionClips.DieBackward, hit, fade: 0.05f);
            guard.MoveTo(guard.Position + Maths.Right * 3f, 0.6f, hit, Ease.Linear, arc: 1.2f);
        }

        scene.Shot(3f, new(new(-4f, 0.8f, -3f), new(-8f, 1.2f, -1f), 42f), aim: hero.Aim());
        hero.DropTo(new(-8f, 0f, -1f), 0.5f);
        hero.Say("more", ActingClips.Talk, at: 1.2f);
        gromdar.Face(hero.Position);

        scene.Shot(3.4f, hero.Over(gromdar));
        gromdar.Say("round", ActingClips.Point);
        hero.Rest();

        // The guards lie here during the fight, too.
        scene.Shot(3.4f, new(new(2.2f, 1.2f, 1.6f), new(5f, 1.1f, 6.4f), 40f));
        foreach (var (guard, (position, heading)) in guards.Zip(Seated))
        {
            guard.MoveTo(position, 0f, angles: Maths.Up * heading);
        }

        gate.MoveTo(gate.Position - Maths.Up * 5f, 0f);
        brokenGate.Show();
        gromdar.MoveTo(Seat.Position, 0f, angles: Maths.Up * Seat.Heading);
        gromdar.Hold(scene.Props.Sandwich(), HumanBone.RightFingers, Vector3.Zero);
        gromdar.Say("slow", at: 0.4f);
        gromdar.Play(IdleClips.Lunch, fade: 0f);

        // He has gone round. Now the guards are ahead of him, and so of the player.
        hero.MoveTo(new(7f, 0f, -4f), 0f, angles: Maths.Up * 310f);
        scene.Shot(1.3f, hero.CloseUp(70f));
        hero.Play(ActingClips.Shrug);
        scene.Add(new PlayerViewRebinder { Cuts = true });
    }
}
