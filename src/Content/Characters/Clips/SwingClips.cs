using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>
/// The arc of a swing by the right hand, and the ways out of it. The legs sweep to one side, or the camera behind would see only a back.
/// </summary>
public static class SwingClips
{
    /// <summary>The back of the arc: arched like a bow, chest first, heels trailing high.</summary>
    public static KeyframeClip SwingBack => Hold("SwingBack", new(0f)
    {
        BodyRotation = new(36f, -12f, 0f), Pelvis = new(22f, -18f, -6f), Waist = new(-50f, -14f, 8f), Look = new(-40f, 22f, -8f),
        RightArm = Strand(0.98f, 0.10f) with { Shrug = 0.6f }, LeftArm = Wing(0.05f, -0.60f),
        LeftLeg = Leg.Free(-0.06f, -0.40f, -0.62f) with { Heel = 65f }, RightLeg = Leg.Free(0.20f, -0.76f, -0.60f) with { Heel = 65f },
    });

    /// <summary>Going down: pulled to full length along the strand.</summary>
    public static KeyframeClip SwingDown => Hold("SwingDown", new(0f)
    {
        BodyRotation = new(20f, -30f, 2f), Pelvis = new(10f, -14f, 6f), Waist = new(-28f, -8f, 12f), Look = new(-20f, 32f, -10f),
        RightArm = Strand(1f, 0.04f) with { Shrug = 1f }, LeftArm = Wing(-0.30f, -0.55f),
        LeftLeg = Leg.Free(-0.10f, -0.72f, -0.42f) with { Heel = 65f }, RightLeg = Leg.Free(0.14f, -0.94f, -0.30f) with { Heel = 65f },
    });

    /// <summary>The lowest point: both legs whip through ahead, clear of the street.</summary>
    public static KeyframeClip SwingLow => Hold("SwingLow", new(0f)
    {
        Hips = new(0.06f, -0.04f, 0f),
        BodyRotation = new(-22f, -48f, 4f), Pelvis = new(-22f, -8f, 0f), Waist = new(26f, -4f, 16f), Look = new(14f, 40f, -6f),
        RightArm = Strand(0.96f, 0.24f) with { Shrug = 1f }, LeftArm = Wing(-0.30f, -0.62f),
        LeftLeg = Leg.Free(0.10f, -0.50f, 0.85f) with { Heel = 60f }, RightLeg = Leg.Free(-0.04f, -0.48f, 0.36f) with { Heel = 60f },
    });

    /// <summary>Up the front: laid right back, feet to the sky.</summary>
    public static KeyframeClip SwingFront => Hold("SwingFront", new(0f)
    {
        BodyRotation = new(-68f, -42f, 0f), Pelvis = new(-20f, 0f, 0f), Waist = new(18f, 0f, 12f), Look = new(34f, 26f, 0f),
        RightArm = Strand(0.92f, 0.32f), LeftArm = Wing(0f, -0.42f),
        LeftLeg = Leg.Free(0.10f, -0.52f, 0.84f) with { Heel = 60f }, RightLeg = Leg.Free(0.02f, -0.74f, 0.26f) with { Heel = 60f },
    });

    /// <summary>A low release: a corkscrew that opens into a stride.</summary>
    public static KeyframeClip SwingRelease => new("SwingRelease", 0.7f)
    {
        HoldsLastPose = true,
        Overlap = 0f,
        Events = [Sounds.Whoosh.At(0f)],
        Keys =
        [
            new(0f)
            {
                BodyRotation = new(-20f, -30f, 0f), Waist = new(-10f, 0f, 0f), Look = new(-10f, 20f, 0f),
                Arms = Wing(0.4f, 0f), Legs = Leg.Free(0f, -0.92f, 0.30f) with { Heel = 60f },
            },
            new(0.28f)
            {
                BodyRotation = new(16f, 170f, -14f), Waist = new(-24f, 20f, 0f), Look = new(-20f, 30f, 0f),
                Arms = new(0f, -0.05f, 0.34f) { Elbow = new(1f, -0.5f, -1f), Grip = 1f },
                LeftLeg = Leg.Free(-0.06f, -0.98f, -0.12f) with { Heel = 65f },
                RightLeg = Leg.Free(-0.04f, -0.72f, -0.14f) with { Heel = 65f },
            },
            JumpClips.Gathered(0.7f) with { BodyRotation = new(22f, 384f, -10f) },
        ],
    };

    /// <summary>A high release: the legs carry on overhead into a tucked backflip.</summary>
    public static KeyframeClip SwingFlip => new("SwingFlip", 0.66f)
    {
        HoldsLastPose = true,
        Overlap = 0f,
        Events = [Sounds.Whoosh.At(0f)],
        Keys =
        [
            new(0f)
            {
                BodyRotation = new(-64f, -36f, 0f), Waist = new(-14f, 0f, 0f), Look = new(-20f, 0f, 0f),
                Arms = Wing(0.3f, -0.1f), Legs = Leg.Free(0.04f, -0.74f, 0.60f) with { Heel = 60f },
            },
            new(0.18f)
            {
                Hips = new(0f, 0.2f, 0f), BodyRotation = new(-160f, -24f, 0f), Waist = new(-30f, 0f, 0f), Look = new(-36f, 0f, 0f),
                Arms = Wing(0f, -0.2f), LeftLeg = Leg.Free(0.04f, -0.96f, -0.2f) with { Heel = 65f },
                RightLeg = Leg.Free(0.06f, -0.5f, 0.3f),
            },
            new(0.40f)
            {
                BodyRotation = new(-280f, 0f, 0f), Waist = new(42f, 0f, 0f), Look = new(26f, 0f, 0f),
                Arms = new(0.10f, -0.50f, 0.42f) { Elbow = new(1f, 0f, -0.3f), Grip = 1f },
                Legs = Leg.Free(0.08f, -0.32f, 0.28f) with { Heel = 45f },
            },
            JumpClips.Gathered(0.66f) with { BodyRotation = new(-338f, 24f, -10f) },
        ],
    };

    internal static Arm Strand(float up, float ahead) => new(0.08f, up, ahead) { Grip = 1f, Elbow = new(1f, 0.1f, 0.2f) };

    private static Arm Wing(float up, float ahead) => JumpClips.Swept with { Out = 0.74f, Up = up, Ahead = ahead, Reach = 0.97f };

    /// <summary>A pose that sways a little, for a long swing.</summary>
    private static KeyframeClip Hold(string name, PoseKey pose) => new(name, 1.2f)
    {
        Loops = true,
        Overlap = 0.05f,
        Keys = [pose, new(0.6f) { BodyRotation = pose.BodyRotation + new Vector3(3f, -6f, 2f) }],
    };
}
