using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Timeline;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The staff poses, and the hero drops into the gap that is kept for Dravmor.</summary>
internal sealed class SayCheese : CutsceneDefinition
{
    /// <summary>What the photographer's camera sees.</summary>
    public static readonly CameraView Lens = new(new(0f, 1.5f, -7.6f), new(0f, 1.2f, 0f), 44f);

    /// <summary>Several lights in one place: so near the lens a larger one would be faded out like a cloud.</summary>
    private static readonly ParticleSettings Flash = new()
    {
        Shape = EffectShape.Glow, Burst = 8, Lifetime = (0.5f, 0.5f), Speed = (0f, 0f), Size = (4f, 4f), Glow = 1f,
        Colors = new Gradient((0f, Color.White), (0.2f, Color.White), (1f, Color.White.WithAlpha(0f))),
    };

    internal override SpawnPointId Place => Places.FerrySquare.Arena();

    internal override void Direct(ShotList scene)
    {
        var hero = scene.Hero(new(0f, 14f, -0.6f), heading: 180f);

        scene.Shot(3.4f, new(new(3.6f, 2.6f, -13f), new(0f, 1.2f, 0f), 46f), to: new(new(2.4f, 2.2f, -11f), new(0f, 1.2f, 0f), 46f));
        scene.Say(Role.Radio, "briefing");
        scene.Title("title", at: 0.4f, CutsceneSounds.TitleFanfare);

        scene.Shot(3f, Lens, to: Lens);
        hero.DropTo(new(0f, 0f, -0.6f), 0.7f, at: 0.2f);
        hero.Play(ActingClips.Boast, at: 1.5f);
        TakePicture(scene, at: 2.1f);

        scene.Shot(0.9f, hero.Behind());
    }

    internal static void TakePicture(ShotList scene, float at)
    {
        scene.Sound(CutsceneSounds.Shutter, at);
        scene.Effect([Flash], Lens.Position + Maths.Forward * 2.5f, at);
    }
}
