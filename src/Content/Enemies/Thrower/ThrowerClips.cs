using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Thrower;

/// <summary>Side-on with a loose throwing arm, and a lob with a long draw.</summary>
internal static class ThrowerClips
{
    public static readonly TriggerId Lob = new("Lob");

    private static readonly PoseKey SideOn = new(0f)
    {
        Hips = new(0f, -0.08f, -0.04f), Pelvis = new(0f, 20f, 0f), Waist = new(-4f, 22f, 0f), Look = new(0f, 0f, 0f),
        LeftArm = new(0f, -0.1f, 0.85f) { Grip = 0.1f }, RightArm = new(0.3f, -0.45f, 0.25f) { Grip = 0.5f, Roll = -80f },
        LeftLeg = EnemyClips.LeadFoot, RightLeg = EnemyClips.RearFoot,
    };

    private static readonly PoseKey Drawn = SideOn with
    {
        Hips = new(0.02f, -0.14f, -0.16f),
        Pelvis = new(-6f, 52f, 0f),
        Waist = new(-18f, 30f, -10f),
        Look = new(-8f, 0f, 0f),
        RightArm = new(0.6f, 0.4f, -0.6f) { Elbow = new(1f, -0.3f, 0f), Grip = 0.8f },
        LeftArm = new(0f, 0.45f, 0.85f) { Grip = 0.1f },
    };

    public static KeyframeClip Stance => EnemyClips.Stance("ThrowerStance", SideOn, seconds: 0.8f, bob: 0.04f);

    public static KeyframeClip Throw => new("ThrowerLob", 1.4f)
    {
        Events = [EnemySounds.Fuse.At(0.02f), .. EnemyClips.Warning(0.8f), Sounds.Swish.At(0.7f), new(0.8f, AnimatorEventsConfig.THROW)],
        Keys =
        [
            SideOn,
            Drawn.At(0.3f),
            Drawn.At(0.66f) with { Waist = new(-26f, 38f, -12f), LeftLeg = Leg.Planted(0.04f, 0.3f, 0.14f) },
            new(0.8f)
            {
                IsSharp = true, Hips = new(0f, -0.12f, 0.16f), Pelvis = new(8f, -14f, 0f), Waist = new(16f, -30f, 8f),
                RightArm = new(0.05f, 0.6f, 0.78f) { Grip = 0f, Roll = 80f }, LeftArm = new(0.3f, -0.75f, -0.1f),
                LeftLeg = Leg.Planted(0.05f, 0.44f), RightLeg = EnemyClips.RearFoot with { Heel = 44f, Turn = 10f },
            },
            new(0.98f) { Waist = new(32f, -44f, 8f), RightArm = new(-0.4f, -0.58f, 0.55f) { Grip = 0.2f, Roll = 80f } },
            SideOn.At(1.4f),
        ],
    };
}
