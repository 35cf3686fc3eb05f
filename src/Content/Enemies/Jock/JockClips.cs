using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Jock;

/// <summary>A baton on the shoulder, an overhead smash, and a head-down charge.</summary>
internal static class JockClips
{
    public static readonly TriggerId Smash = new("JockSmash");
    public static readonly TriggerId Charge = new("Charge");

    private static readonly PoseKey Shouldering = new(0f)
    {
        Hips = new(0f, -0.04f, 0f), Pelvis = new(0f, 8f, 0f), Waist = new(-4f, 0f, 0f), Look = new(4f, 0f, 0f),
        LeftArm = new(0.36f, -0.84f, 0.12f) { Grip = 1f }, RightArm = new(0.34f, 0.02f, 0.3f) { Elbow = new(0.3f, -1f, 0.5f), Grip = 1f },
        Legs = Leg.Planted(0.14f, 0f) with { Turn = 20f },
    };

    private static readonly PoseKey HeadDown = new(0f)
    {
        Hips = new(0f, -0.28f, -0.1f), Pelvis = new(32f, 0f, 0f), Waist = new(34f, 14f, 0f), Look = new(34f, 0f, 0f),
        LeftArm = new(-0.1f, -0.4f, 0.4f) { Elbow = new(1f, -0.2f, 0.5f), Grip = 1f }, RightArm = new(0.5f, -0.2f, -0.7f) { Grip = 1f },
        LeftLeg = Leg.Planted(0.1f, 0.25f), RightLeg = Leg.Planted(0.1f, -0.5f) with { Heel = 40f },
    };

    public static KeyframeClip Stance => EnemyClips.Stance("JockStance", Shouldering, seconds: 2.4f, bob: 0.015f);

    public static KeyframeClip Overhead => EnemyAttackClips.Smash.WithTell("JockSmash", EnemySounds.Bellow).WithStep(0.3f);

    /// <summary>Paws the ground twice.</summary>
    public static KeyframeClip LowerHead => new("JockLowerHead", 0.9f)
    {
        Events = [EnemySounds.Bellow.At(0.02f), Dust(0.42f), Dust(0.78f)],
        Keys = [Shouldering, Pawing(0.24f), HeadDown.At(0.42f), Pawing(0.6f), HeadDown.At(0.78f)],
    };

    /// <summary>Keyframed, because it has to end by itself.</summary>
    public static KeyframeClip Run => new("JockCharge", 1.05f)
    {
        Events = [.. Enumerable.Range(0, 6).SelectMany(static i => new[] { Sounds.Land.At(i * 0.175f), Dust(i * 0.175f) })],
        Keys = [.. Enumerable.Range(0, 13).Select(Stride)],
    };

    public static KeyframeClip Skid => new("JockSkid", 1.1f)
    {
        Events = [Sounds.HeavyLand.At(0.05f), Dust(0.05f)],
        Keys =
        [
            HeadDown,
            new(0.2f)
            {
                Hips = new(0f, -0.26f, -0.15f), Pelvis = new(-14f, 20f, 0f), Waist = new(-8f, 0f, 0f), Look = new(0f, 0f, 0f),
                Arms = new(0.8f, 0f, 0.2f) { Grip = 1f }, LeftLeg = Leg.Planted(0.1f, 0.5f), RightLeg = Leg.Planted(0.14f, -0.2f),
            },
            new(0.7f) { Pelvis = new(20f, 10f, 0f), Waist = new(26f, 0f, 0f), Arms = new(0.2f, -0.8f, 0.35f) { Grip = 1f } },
            Shouldering.At(1.1f),
        ],
    };

    private static ClipEvent Dust(float time) => new(time, nameof(UnitAnimator.ShowDustEffectLand));

    private static PoseKey Pawing(float time) => HeadDown.At(time) with { RightLeg = Leg.Planted(0.1f, 0.05f, 0.16f) };

    private static PoseKey Stride(int quarter)
    {
        Leg[] cycle =
            [Leg.Free(0.08f, -0.72f, 0.45f), Leg.Free(0.08f, -0.78f, -0.1f), Leg.Free(0.08f, -0.6f, -0.7f), Leg.Free(0.08f, -0.45f, 0f)];
        return HeadDown.At(quarter * 0.0875f) with
        {
            Hips = new(0f, quarter % 2 == 0 ? -0.12f : -0.2f, 0f),
            LeftLeg = cycle[quarter % 4],
            RightLeg = cycle[(quarter + 2) % 4],
        };
    }
}
