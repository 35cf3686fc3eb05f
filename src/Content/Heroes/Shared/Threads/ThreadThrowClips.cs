using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Heroes.Shared.Threads;

/// <summary>Whirling a load overhead on a thread, and flinging it.</summary>
public static class ThreadThrowClips
{
    public static KeyframeClip Haul => new("ThreadHaul", 0.2f)
    {
        Events = [ThreadSounds.ThreadTug.At(0.05f)],
        Keys = [ThreadClips.Gripping(0f), Whirling(0.2f, degrees: 0f)],
    };

    /// <summary>One turn, clockwise from above like the load.</summary>
    public static KeyframeClip Whirl => new("ThreadWhirl", 0.48f)
    {
        Loops = true,
        Events = [ThreadSounds.ThreadWhirl.At(0.02f)],
        Keys = [.. Enumerable.Range(0, 6).Select(static i => Whirling(0.08f * i, 60f * i))],
    };

    public static KeyframeClip WindUp => new("ThreadWindUp", 0.14f) { Keys = [Whirling(0f, degrees: 90f), Cocked(0.14f)] };

    public static KeyframeClip Fling => new("ThreadFling", 0.42f)
    {
        Events = [Sounds.Whoosh.At(0f)],
        Keys =
        [
            Cocked(0f),
            new(0.12f)
            {
                IsSharp = true, Hips = new(0f, -0.26f, 0.24f), Pelvis = new(18f, -24f, 0f), Waist = new(28f, -30f, 0f),
                Look = new(0f, 0f, 0f),
                RightArm = new(-0.1f, 0.2f, 0.96f) { Grip = 0f }, LeftArm = new(0.5f, -0.4f, -0.65f),
                LeftLeg = Leg.Planted(0.06f, 0.5f), RightLeg = Leg.Planted(0.08f, -0.28f) with { Heel = 50f },
            },
            new(0.28f) { Waist = new(32f, -38f, 0f), RightArm = new(-0.4f, -0.4f, 0.7f) { Grip = 0.2f } },
            PowerClips.Ready(0.42f),
        ],
    };

    /// <summary>The body leans away from the load.</summary>
    private static PoseKey Whirling(float time, float degrees)
    {
        var (right, ahead) = MathF.SinCos(degrees * Maths.DegreesToRadians);
        return new(time)
        {
            Hips = new(-0.1f * right, -0.24f, -0.1f * ahead), Pelvis = new(0f, 14f * right, 0f),
            Waist = new(-4f - 14f * ahead, 26f * right, 12f * right), Look = new(-12f, 30f * right, 0f),
            RightArm = new(0.05f + 0.45f * right, 0.8f, 0.45f * ahead) { Elbow = new(1f, 0f, 0.2f), Grip = 1f },
            LeftArm = new(0.75f, -0.4f, 0.2f) { Grip = 1f }, Legs = Leg.Planted(0.22f, 0f) with { Turn = 24f },
        };
    }

    private static PoseKey Cocked(float time) => Whirling(time, degrees: 180f) with
    {
        Hips = new(0f, -0.22f, -0.16f),
        Pelvis = new(-6f, 36f, 0f),
        Waist = new(-24f, 34f, 0f),
        Look = new(0f, 0f, 0f),
        RightArm = new(0.3f, 0.5f, -0.7f) { Elbow = new(1f, 0f, 0.2f), Grip = 1f },
        LeftArm = new(0.1f, 0.2f, 0.8f),
    };
}
