using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Blocking and crouching.</summary>
public static class BlockClips
{
    private static readonly Leg LeadFoot = Leg.Planted(0.05f, 0.20f);
    private static readonly Leg RearFoot = Leg.Planted(0.08f, -0.24f) with { Turn = 42f, Heel = 8f };

    public static KeyframeClip BlockHigh => Block("BlockHigh",
        new(0.08f)
        {
            IsSharp = true,
            Hips = new(0f, -0.20f, -0.06f),
            Pelvis = new(6f, 16f, 0f),
            Waist = new(14f, 0f, 0f),
            Look = new(14f, 0f, 0f),
            LeftArm = new(-0.28f, 0.34f, 0.42f) { Elbow = new(1f, -0.4f, 0.5f), Grip = 1f, Roll = 60f },
            RightArm = new(-0.28f, 0.30f, 0.36f) { Elbow = new(1f, -0.4f, 0.5f), Grip = 1f, Roll = 60f },
        });

    public static KeyframeClip BlockMiddle => Block("BlockMiddle",
        new(0.08f)
        {
            IsSharp = true,
            Hips = new(0f, -0.16f, -0.10f),
            Pelvis = new(10f, 26f, 0f),
            Waist = new(24f, -4f, 0f),
            Look = new(8f, 0f, 0f),
            LeftArm = new(-0.08f, 0.08f, 0.34f) { Elbow = new(0.1f, -1f, 0.6f), Grip = 1f },
            RightArm = new(-0.08f, 0.10f, 0.28f) { Elbow = new(0.1f, -1f, 0.6f), Grip = 1f },
        });

    public static KeyframeClip BlockLeft => Block("BlockLeft",
        new(0.08f)
        {
            IsSharp = true,
            Hips = new(0.06f, -0.16f, -0.04f),
            Pelvis = new(6f, 4f, -6f),
            Waist = new(10f, -22f, -14f),
            Look = new(4f, -22f, 0f),
            LeftArm = new(0.34f, 0.16f, 0.28f) { Elbow = new(0.8f, -1f, 0.2f), Grip = 1f, Roll = 20f },
            RightArm = new(-0.16f, 0.02f, 0.30f) { Elbow = new(0.3f, -1f, 0f), Grip = 1f },
        });

    /// <summary>Low behind cover, one hand near the ground.</summary>
    public static KeyframeClip Crouch => new("Crouch", 3f)
    {
        Loops = true,
        Overlap = 0.08f,
        Keys =
        [
            new(0f)
            {
                Hips = new(0f, -0.42f, -0.05f), Pelvis = new(22f, 10f, 0f), Waist = new(26f, -4f, 0f), Look = new(4f, 0f, 0f),
                LeftArm = new(0.05f, -0.55f, 0.45f), RightArm = new(0.25f, -0.78f, 0.20f),
                LeftLeg = Leg.Planted(0.08f, 0.20f) with { Turn = 12f },
                RightLeg = Leg.Planted(0.08f, -0.24f) with { Turn = 26f, Heel = 40f },
            },
            new(1.5f) { Hips = new(0f, -0.405f, -0.05f), Waist = new(23f, 0f, 0f), Look = new(4f, 12f, 0f) },
        ],
    };

    public static GaitClip Sneak => new("Sneak", 0.95f)
    {
        Velocity = new Vector3(0f, 0f, 1.6f),
        Sink = 0.32f,
        Lean = 30f,
        Lift = 0.13f,
        Strike = 4f,
        PushOff = 36f,
        Bob = 0.015f,
        Sway = 0.04f,
        ArmAhead = new Arm(0.05f, -0.52f, 0.52f),
        ArmBack = new Arm(0.22f, -0.66f, 0.10f),
        Events = [Sounds.Step.At(0f), Sounds.Step.At(0.475f)],
    };

    private static KeyframeClip Block(string name, PoseKey met) => new(name, 0.6f)
    {
        Overlap = 0f,
        InterruptibleFrom = 0.4f,
        Keys =
        [
            Ready(0f),
            met,
            // The hit pushes the guard back before it opens again.
            new(0.17f) { Hips = met.Hips!.Value + new Vector3(0f, -0.03f, -0.08f), Waist = met.Waist!.Value + new Vector3(6f, 0f, 0f) },
            new(0.32f) { Hips = met.Hips, Waist = met.Waist, LeftArm = met.LeftArm, RightArm = met.RightArm },
            Ready(0.6f),
        ],
    };

    private static PoseKey Ready(float time) => new(time)
    {
        Hips = new(0f, -0.10f, 0f),
        Pelvis = new(4f, 22f, 0f),
        Waist = new(10f, -8f, 0f),
        Look = new(3f, 0f, 0f),
        LeftArm = new(-0.04f, -0.10f, 0.48f) { Grip = 1f },
        RightArm = new(-0.06f, -0.08f, 0.34f) { Grip = 1f },
        LeftLeg = LeadFoot,
        RightLeg = RearFoot,
    };
}
