using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The flights between the thread moves.</summary>
public static class ThreadAirClips
{
    public static KeyframeClip Tuck => new("ThreadTuck", 0.16f)
    {
        Events = [Sounds.StrandShot.At(0f)],
        Keys = [Ball(0f) with { RightArm = new(0f, 0f, 0.98f) { Grip = 1f } },
            Ball(0.16f) with { Arms = new(0f, -0.1f, 0.7f) { Grip = 1f } }],
    };

    public static KeyframeClip Pounce => new("ThreadPounce", 0.3f)
    {
        Events = [Sounds.Whoosh.At(0f)],
        Keys =
        [
            Diving(0f) with { BodyRotation = new(25f, 0f, 0f), Arms = new(0f, 0.1f, 0.7f) { Grip = 1f } },
            Diving(0.12f),
            Ball(0.3f) with { Hips = new(0f, 0.3f, -0.15f) },
        ],
    };

    public static KeyframeClip Rise => new("ThreadRise", 0.24f)
    {
        Events = [Sounds.Jump.At(0f)],
        Keys =
        [
            Crouched(0f),
            new(0.09f)
            {
                Hips = new(0f, 0f, 0f), Pelvis = new(-4f, 0f, 0f), Waist = new(-12f, 0f, 0f), Look = new(-28f, 0f, 0f),
                LeftArm = new(0.1f, 0.9f, 0.3f) { Grip = 1f }, RightArm = new(0.3f, -0.85f, -0.3f) { Grip = 1f },
                LeftLeg = Leg.Free(0.04f, -0.98f, -0.1f), RightLeg = Leg.Free(0.06f, -0.55f, 0.3f),
            },
            Ball(0.24f),
        ],
    };

    public static KeyframeClip Flip => new("ThreadFlip", 0.5f)
    {
        Events = [Sounds.Whoosh.At(0f), new(0.1f, AnimatorEventsConfig.WEB_DESPAWN)],
        Overlap = 0f,
        Keys =
        [
            Diving(0f) with { BodyRotation = new(20f, 0f, 0f) },
            Ball(0.18f) with { Hips = new(0f, 1.3f, 0f), BodyRotation = new(130f, 0f, 0f) },
            Ball(0.34f) with { Hips = new(0f, 1.2f, 0f), BodyRotation = new(260f, 0f, 0f) },
            Ball(0.5f) with { Hips = new(0f, 0.5f, -0.2f), BodyRotation = new(345f, 0f, 0f) },
        ],
    };

    public static KeyframeClip Drop => new("ThreadDrop", 0.2f)
    {
        Keys = [Ball(0f), Ball(0.2f) with { Arms = new(0.8f, 0.3f, 0f) { Grip = 0.2f }, Legs = Leg.Free(0.12f, -0.9f, 0.1f) }],
    };

    public static KeyframeClip Crouch => new("ThreadCrouch", 0.36f)
    {
        Events = [Sounds.Land.At(0f)],
        Keys = [Crouched(0f), Crouched(0.16f) with { Look = new(-6f, 0f, 0f) }, PowerClips.Ready(0.36f)],
    };

    /// <summary>Swoops down on the thread, feet first, and lets go on the way up.</summary>
    public static KeyframeClip SwingKick => new("ThreadSwingKick", 0.85f)
    {
        Events =
        [
            new(0.01f, AnimatorEventsConfig.START_JUMP), Sounds.StrandShot.At(0.04f), new(0.08f, AnimatorEventsConfig.WEB_SPAWN),
            Sounds.Whoosh.At(0.16f), new(0.18f, AnimatorEventsConfig.CHECK_FOR_HIT_START),
            new(0.62f, AnimatorEventsConfig.CHECK_FOR_HIT_END), new(0.64f, AnimatorEventsConfig.WEB_DESPAWN),
        ],
        Keys =
        [
            Ball(0f) with { Travel = Vector3.Zero },
            Hanging(0.12f, pitch: 30f, feetAhead: -0.4f) with { Travel = new(0f, -0.2f, 0.5f) },
            Hanging(0.34f, pitch: -35f, feetAhead: 0.7f) with { Travel = new(0f, -4f, 4f) },
            Hanging(0.54f, pitch: -60f, feetAhead: 0.55f) with { Travel = new(0f, -4.2f, 8f) },
            Ball(0.85f) with { Travel = new(0f, -2.6f, 10f) },
        ],
    };

    internal static PoseKey Ball(float time) => new(time)
    {
        Hips = Vector3.Zero, BodyRotation = Vector3.Zero, Pelvis = Vector3.Zero, Waist = new(26f, 0f, 0f), Look = new(6f, 0f, 0f),
        Arms = new(0.2f, -0.3f, 0.45f) { Grip = 1f }, Legs = Leg.Free(0.1f, -0.42f, 0.36f),
    };

    internal static PoseKey Diving(float time) => Ball(time) with
    {
        Hips = new(0f, 0.25f, -0.2f),
        BodyRotation = new(62f, 0f, 0f),
        Waist = new(-12f, 0f, 0f),
        Look = new(-40f, 0f, 0f),
        Arms = new(0.35f, -0.85f, -0.3f) { Grip = 1f },
        LeftLeg = Leg.Free(0.05f, -0.97f, -0.1f),
        RightLeg = Leg.Free(0.06f, -0.75f, -0.3f),
    };

    internal static PoseKey Crouched(float time) => new(time)
    {
        Hips = new(0f, -0.44f, -0.05f), BodyRotation = Vector3.Zero, Pelvis = new(22f, 14f, 0f), Waist = new(26f, 0f, 0f),
        Look = new(10f, 0f, 0f), Arms = new(0.7f, -0.5f, -0.2f) { Grip = 0.6f },
        LeftLeg = Leg.Planted(0.1f, 0.24f), RightLeg = Leg.Planted(0.1f, -0.24f) with { Heel = 46f },
    };

    private static PoseKey Hanging(float time, float pitch, float feetAhead) => new(time)
    {
        BodyRotation = new(pitch, 0f, 0f), Waist = new(10f, 0f, 0f), Look = new(-pitch / 2f, 0f, 0f),
        RightArm = new(0f, 0.9f, 0.35f) { Grip = 1f }, LeftArm = new(0.8f, -0.1f, -0.3f) { Grip = 0.3f },
        Legs = Leg.Free(0.04f, -MathF.Sqrt(0.96f - feetAhead * feetAhead), feetAhead),
    };
}
