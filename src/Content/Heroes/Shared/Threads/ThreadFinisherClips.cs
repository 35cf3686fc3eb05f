using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>The blows of the thread heroes' finishers.</summary>
public static class ThreadFinisherClips
{
    /// <summary>Five punches, ever faster, a breath, and a spinning kick.</summary>
    public static KeyframeClip Flurry => new("ThreadFlurry", 1.55f)
    {
        Events = [.. PunchTimes.Append(1.1f).SelectMany(MeleeClips.HitEvents)],
        ClampsToGround = true,
        Keys =
        [
            PowerClips.Ready(0f) with { BodyRotation = Vector3.Zero, Travel = Vector3.Zero },
            .. PunchTimes.Select(static (time, i) => (i % 2 == 0 ? Punch(time) : Punch(time).Mirrored()).Advanced(1.3f * time)),
            ThreadAirClips.Crouched(0.82f).Advanced(1.05f) with { BodyRotation = new(0f, 30f, 0f) },
            ThreadAirClips.Ball(0.96f) with { Hips = new(0f, 0.45f, 0f), BodyRotation = new(0f, -170f, 0f) },
            new(1.1f)
            {
                Travel = Maths.Forward * 1.5f,
                IsSharp = true, Hips = new(0f, 0.5f, 0.1f), BodyRotation = new(-24f, -370f, 0f), Waist = new(6f, 0f, 0f),
                Arms = new(0.85f, -0.1f, -0.3f) { Grip = 1f },
                RightLeg = Leg.Free(0f, -0.1f, 0.98f), LeftLeg = Leg.Free(0.08f, -0.5f, -0.2f),
            },
            ThreadAirClips.Crouched(1.32f).Advanced(1.5f) with { BodyRotation = new(0f, -360f, 0f) },
            PowerClips.Ready(1.55f).Advanced(1.5f),
        ],
    };

    public static KeyframeClip Knee => new("ThreadKnee", 0.42f)
    {
        Events = [new(0.02f, AnimatorEventsConfig.WEB_DESPAWN), .. MeleeClips.HitEvents(0.2f)],
        Keys =
        [
            ThreadAirClips.Ball(0f),
            new(0.09f)
            {
                Waist = new(-26f, 0f, 0f), Arms = new(0.05f, 0.85f, 0.3f) { Grip = 1f },
                LeftLeg = Leg.Free(0.06f, -0.6f, 0.3f), RightLeg = Leg.Free(0.04f, -0.6f, -0.6f),
            },
            new(0.2f)
            {
                IsSharp = true, Hips = new(0f, -0.1f, 0.35f), Pelvis = new(-18f, -14f, 0f), Waist = new(34f, 0f, 0f),
                Look = new(30f, 0f, 0f),
                Arms = new(0.3f, -0.75f, -0.4f) { Grip = 1f },
                LeftLeg = Leg.Free(0.05f, -0.85f, -0.45f), RightLeg = Leg.Free(0f, -0.2f, 0.5f) with { Heel = 55f },
            },
            ThreadAirClips.Ball(0.42f),
        ],
    };

    /// <summary>A heel from above, then a backflip that kicks the enemy away.</summary>
    public static KeyframeClip FlipKicks => new("ThreadFlipKicks", 1.05f)
    {
        Events = [new(0.06f, AnimatorEventsConfig.CHECK_FOR_HIT), .. MeleeClips.HitEvents(0.46f)],
        ClampsToGround = true,
        Overlap = 0f,
        Keys =
        [
            ThreadAirClips.Ball(0f) with { Hips = new(0f, 0.5f, -0.2f), RightLeg = Leg.Free(0f, 0.3f, 0.9f) },
            ThreadAirClips.Ball(0.06f) with { IsSharp = true, Hips = new(0f, 0.25f, -0.2f), RightLeg = Leg.Free(0f, -0.45f, 0.88f) },
            ThreadAirClips.Crouched(0.2f),
            ThreadAirClips.Crouched(0.29f),
            new(0.46f)
            {
                IsSharp = true, Hips = new(0f, 0.4f, 0f), BodyRotation = new(-95f, 0f, 0f), Pelvis = Vector3.Zero,
                Waist = new(-24f, 0f, 0f),
                Arms = new(0.6f, 0.5f, -0.3f), RightLeg = Leg.Free(0f, -0.75f, 0.65f), LeftLeg = Leg.Free(0.05f, -0.8f, -0.4f),
            },
            ThreadAirClips.Ball(0.64f) with { Hips = new(0f, 0.7f, -0.25f), BodyRotation = new(-240f, 0f, 0f) },
            ThreadAirClips.Crouched(0.84f) with { BodyRotation = new(-360f, 0f, 0f) },
            PowerClips.Ready(1.05f),
        ],
    };

    private static float[] PunchTimes => [0.14f, 0.31f, 0.45f, 0.57f, 0.68f];

    private static PoseKey Punch(float time) => new(time)
    {
        IsSharp = true, Hips = new(0f, -0.16f, 0.12f), Pelvis = new(8f, -14f, 0f), Waist = new(14f, -34f, 0f),
        RightArm = new(-0.14f, 0.05f, 0.98f) { Grip = 1f, Roll = 90f }, LeftArm = new(0.25f, -0.3f, 0f) { Grip = 1f },
        Legs = Leg.Planted(0.14f, 0f),
    };
}
