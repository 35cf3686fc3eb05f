using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>Casting threads, pulling on them and striking at their end.</summary>
public static class ThreadClips
{
    public static KeyframeClip Cast => CastAt("ThreadCast", up: 0.05f);

    public static KeyframeClip CastUp => CastAt("ThreadCastUp", up: 0.6f);

    /// <summary>Leans back against the thread like a drawn slingshot.</summary>
    public static KeyframeClip Coil => new("ThreadCoil", 0.1f)
    {
        Keys =
        [
            PowerClips.Ready(0f),
            PowerClips.Ready(0.1f) with
            {
                Hips = new(0f, -0.36f, -0.16f), Waist = new(24f, 0f, 0f), Look = new(-6f, 0f, 0f),
                Arms = new(0f, -0.05f, 0.92f) { Grip = 1f },
            },
        ],
    };

    public static KeyframeClip DropKick => new("ThreadDropKick", 0.5f)
    {
        Events = [new(0.06f, AnimatorEventsConfig.CHECK_FOR_HIT)],
        ClampsToGround = true,
        Keys =
        [
            ThreadAirClips.Ball(0f) with { Hips = new(0f, 0.35f, -0.3f), BodyRotation = new(-30f, 0f, 0f) },
            new(0.06f)
            {
                IsSharp = true, Hips = new(0f, 0.35f, -0.25f), BodyRotation = new(-78f, 0f, 0f), Waist = new(22f, 0f, 0f),
                Arms = new(0.8f, -0.3f, -0.3f) { Grip = 1f }, Legs = Leg.Free(0.04f, -0.99f, 0.12f),
            },
            ThreadAirClips.Ball(0.22f) with { Hips = new(0f, 0.3f, -0.35f), BodyRotation = new(-25f, 0f, 0f) },
            ThreadAirClips.Crouched(0.36f),
            PowerClips.Ready(0.5f),
        ],
    };

    public static KeyframeClip DivingPunch => new("ThreadDivingPunch", 0.46f)
    {
        Events = [new(0.06f, AnimatorEventsConfig.CHECK_FOR_HIT)],
        ClampsToGround = true,
        Keys =
        [
            ThreadAirClips.Diving(0f) with { Waist = new(-6f, 44f, 0f), RightArm = new(0.4f, 0.2f, -0.3f) { Grip = 1f } },
            ThreadAirClips.Diving(0.06f) with
            {
                IsSharp = true, BodyRotation = new(38f, 0f, 0f), Waist = new(8f, -44f, 0f),
                RightArm = new(-0.1f, 0.45f, 0.9f) { Grip = 1f, Roll = 90f }, LeftArm = new(0.4f, -0.6f, -0.5f) { Grip = 1f },
            },
            ThreadAirClips.Crouched(0.26f),
            PowerClips.Ready(0.46f),
        ],
    };

    public static KeyframeClip Grip =>
        new("ThreadGrip", 0.12f) { Keys = [Gripping(0f), Gripping(0.12f) with { Hips = new(0f, -0.26f, 0.12f) }] };

    /// <summary>Tears the thread back past the hip.</summary>
    public static KeyframeClip Reel => new("ThreadReel", 0.38f)
    {
        Events = [ThreadSounds.ThreadTug.At(0f)],
        Keys =
        [
            Gripping(0f),
            new(0.13f)
            {
                IsSharp = true, Hips = new(0.03f, -0.3f, -0.26f), Pelvis = new(-6f, 48f, 0f), Waist = new(-12f, 40f, 0f),
                LeftArm = new(-0.1f, -0.3f, 0.4f) { Grip = 1f },
                RightArm = new(0.45f, -0.35f, -0.7f) { Elbow = new(0.6f, 0.2f, -1f), Grip = 1f },
                LeftLeg = Leg.Planted(0.06f, 0.34f) with { Heel = -10f }, RightLeg = Leg.Planted(0.12f, -0.4f) with { Turn = 50f },
            },
            new(0.24f) { Waist = new(-6f, 46f, 0f), Hips = new(0.03f, -0.26f, -0.22f) },
            PowerClips.Ready(0.38f),
        ],
    };

    /// <summary>Both hands from overhead down between the knees.</summary>
    public static KeyframeClip SlamDown => new("ThreadSlamDown", 0.5f)
    {
        Events = [ThreadSounds.ThreadTug.At(0f)],
        Keys =
        [
            PowerClips.Ready(
                0f) with { Hips = new(0f, 0.04f, 0f), Waist = new(-22f, 0f, 0f), Arms = new(-0.05f, 0.8f, 0.45f) { Grip = 1f } },
            new(0.14f)
            {
                IsSharp = true, Hips = new(0f, -0.44f, -0.1f), Pelvis = new(26f, 0f, 0f), Waist = new(44f, 0f, 0f), Look = new(24f, 0f, 0f),
                Arms = new(0.05f, -0.9f, 0.3f) { Grip = 1f }, Legs = Leg.Planted(0.18f, 0f),
            },
            new(0.3f) { Hips = new(0f, -0.4f, -0.08f), Waist = new(36f, 0f, 0f), Look = new(4f, 0f, 0f) },
            PowerClips.Ready(0.5f),
        ],
    };

    public static KeyframeClip LowDash => new("ThreadLowDash", 0.2f)
    {
        Events = [Sounds.Whoosh.At(0f)],
        Keys =
        [
            PowerClips.Ready(0f),
            new(0.07f)
            {
                Hips = new(0f, -0.3f, 0f), Pelvis = new(34f, 10f, 0f), Waist = new(22f, 10f, 0f),
                Arms = new(0.25f, -0.5f, -0.75f) { Grip = 1f },
                LeftLeg = Leg.Planted(0.05f, 0.34f), RightLeg = Leg.Planted(0.06f, -0.5f) with { Heel = 50f },
            },
        ],
    };

    public static KeyframeClip Flick => new("ThreadFlick", 0.36f)
    {
        Events = [new(0.06f, AnimatorEventsConfig.WEB_SHOOT)],
        Keys = [PowerClips.Ready(0f), Flicking(0.06f), Flicking(0.2f) with { IsSharp = false }, PowerClips.Ready(0.36f)],
    };

    /// <summary>Right and left in turn, one shot for each charge that he can hold.</summary>
    public static KeyframeClip Volley => new("ThreadVolley", 0.8f)
    {
        Events = [.. VolleyTimes.SelectMany(static time => new[] { new(time, AnimatorEventsConfig.SHOOT), Sounds.StrandShot.At(time) })],
        Keys =
        [
            PowerClips.Ready(0f),
            .. VolleyTimes.Select(static (time, i) => i % 2 == 0 ? Flicking(time) : Flicking(time).Mirrored()),
            PowerClips.Ready(0.8f),
        ],
    };

    private static float[] VolleyTimes => [0.1f, 0.22f, 0.34f, 0.46f, 0.58f];

    internal static PoseKey Gripping(float time) => PowerClips.Ready(time) with
    {
        Hips = new(0f, -0.18f, 0.08f),
        Pelvis = new(8f, -10f, 0f),
        Waist = new(14f, -10f, 0f),
        LeftArm = new(-0.2f, -0.05f, 0.7f) { Grip = 1f },
        RightArm = new(-0.05f, 0f, 0.94f) { Grip = 1f },
    };

    private static PoseKey Flicking(float time) => new(time)
    {
        IsSharp = true, Waist = new(6f, -32f, 0f),
        RightArm = new(0f, 0.08f, 0.99f) { Grip = 1f, Roll = 90f, Wrist = 25f }, LeftArm = new(0.25f, -0.45f, 0.05f) { Grip = 1f },
    };

    private static KeyframeClip CastAt(string name, float up) => new(name, 0.22f)
    {
        Events = [Sounds.StrandShot.At(0.05f), new(0.08f, AnimatorEventsConfig.WEB_SPAWN)],
        Keys =
        [
            PowerClips.Ready(0f) with { Waist = new(4f, 24f, 0f) },
            new(0.08f)
            {
                IsSharp = true, Hips = new(0f, -0.16f, 0.1f), Pelvis = new(6f, -18f, 0f), Waist = new(8f - 36f * up, -28f, 0f),
                Look = new(-40f * up, 0f, 0f),
                RightArm = new(0f, up, 1f) { Reach = 0.99f, Grip = 1f, Roll = 90f }, LeftArm = new(0.55f, -0.45f, -0.5f) { Grip = 0.4f },
            },
        ],
    };
}
