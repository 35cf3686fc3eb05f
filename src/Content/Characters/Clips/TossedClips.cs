using System.Numerics;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Clips for a character who is held in the air by somebody else.</summary>
public static class TossedClips
{
    /// <summary>Folds around a hit, and floats.</summary>
    public static KeyframeClip Juggled => new("Juggled", 0.7f)
    {
        HoldsLastPose = true,
        Keys = [Limp(0f, pitch: -25f, bend: 0f), Limp(0.06f, pitch: 14f, bend: 42f) with { IsSharp = true },
            Limp(0.7f, pitch: -45f, bend: -12f)],
    };

    /// <summary>Stretched out by a thread at the chest.</summary>
    public static KeyframeClip Whirled => new("Whirled", 0.4f)
    {
        Loops = true,
        Keys = [Trailing(0f, roll: 14f), Trailing(0.2f, roll: -14f).Mirrored() with { BodyRotation = new(72f, 0f, -14f) }],
    };

    public static KeyframeClip Dragged => new("Dragged", 0.36f)
    {
        Keys = [Limp(0f, pitch: 0f, bend: 0f), Trailing(0.1f, roll: 0f) with { BodyRotation = new(34f, 0f, 0f) },
            Limp(0.36f, pitch: 6f, bend: 24f)],
    };

    /// <summary>Driven down, back first.</summary>
    public static KeyframeClip Spiked => new("Spiked", 0.2f)
    {
        Keys = [Limp(0f, pitch: -40f, bend: 10f), Limp(0.2f, pitch: -86f, bend: 30f) with { Hips = new(0f, -0.5f, 0f) }],
    };

    private static PoseKey Limp(float time, float pitch, float bend) => new(time)
    {
        Hips = Vector3.Zero, BodyRotation = new(pitch, 0f, 0f), Waist = new(bend, 0f, 0f), Look = new(bend - 10f, 0f, 0f),
        Arms = new(0.6f, -0.3f, 0.2f + bend / 90f) { Grip = 0.1f },
        LeftLeg = Leg.Free(0.16f, -0.8f, 0.1f + bend / 110f), RightLeg = Leg.Free(0.1f, -0.7f, 0.25f + bend / 110f),
    };

    private static PoseKey Trailing(float time, float roll) => new(time)
    {
        BodyRotation = new(72f, 0f, roll), Waist = new(-24f, 0f, 0f), Look = new(-40f, 0f, 0f),
        LeftArm = new(0.75f, -0.3f, -0.5f) { Grip = 0.1f }, RightArm = new(0.5f, -0.7f, -0.4f) { Grip = 0.1f },
        LeftLeg = Leg.Free(0.25f, -0.9f, -0.2f), RightLeg = Leg.Free(0.15f, -0.7f, -0.45f),
    };
}
