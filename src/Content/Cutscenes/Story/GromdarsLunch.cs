using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Gromdar.Clips;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>Two guards tell a docker that the yard is closed.</summary>
internal sealed class GromdarsLunch : CutsceneDefinition
{
    internal override SpawnPointId Place => Places.NorthgateYard.Arena();

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(-8f, 12f, -1f), heading: 90f);
        var gromdar = scene.Extra(Role.Gromdar, new(-1f, 0f, 1f), 90f, PersonalityClips.HeavyIdle);
        Actor[] guards = [scene.Extra(Role.Guard, new(2f, 0f, 0.2f), 285f), scene.Extra(Role.Guard, new(2.2f, 0f, 1.9f), 255f)];

        scene.Shot(2.6f, new(new(-1.2f, 1.5f, -3.6f), new(1f, 1.5f, 0.8f), 58f));
        guards[0].Say("closed", ActingClips.Point);

        scene.Shot(3f, gromdar.Full(50f));
        gromdar.Say("lunch", ActingClips.Talk);
        scene.Title("title", at: 0.8f, CutsceneSounds.TitleFanfare);

        scene.Shot(2.6f, new(new(0f, 1.6f, -6.5f), new(1f, 1.5f, 1f), 50f));
        gromdar.Play(PowerClips.GroundSlam with { Name = "Acting.Slam", Events = [] }, fade: 0.1f);
        var hit = PowerClips.GroundSlam.HitTime();
        scene.Sound(Sounds.HeavyLand, hit);
        scene.Effect(DustParticles.HardLanding, new(0.6f, 0.05f, 1f), hit);
        foreach (var guard in guards)
        {
            guard.Play(ReactionClips.DieBackward, hit, fade: 0.05f);
            guard.MoveTo(guard.Position + Maths.Right * 3f, 0.6f, hit, Ease.Linear, arc: 1.2f);
        }

        scene.Shot(2.8f, new(new(-4f, 0.8f, -3f), new(-8f, 1.2f, -1f), 42f), aim: hero.Aim());
        hero.DropTo(new(-8f, 0f, -1f), 0.5f);
        hero.Say("more", ActingClips.Talk, at: 1.2f);
        gromdar.Face(hero.Position);

        scene.Shot(4.2f, hero.Over(gromdar), to: hero.Behind());
        gromdar.Say("round", ActingClips.Point);

        // He goes for his lunch, and leaves the rest to the hero.
        gromdar.Face(new(14f, 0f, 6f), at: 2.4f);
        gromdar.Play(GromdarLeapClips.Soar with { Name = "Acting.Soar", Events = [] }, at: 2.9f, fade: 0.1f);
        gromdar.MoveTo(new(14f, 22f, 6f), 1.1f, at: 2.9f, Ease.OutQuad);
        scene.Sound(Sounds.HeavyLand, at: 2.9f);
        hero.Rest();
        scene.FadeOut();
    }
}
