using System.Numerics;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Engine.Animation;

/// <summary>The skeleton that all characters share, and its scaling to a character's proportions.</summary>
internal static class ReferenceSkeleton
{
    public const float HipsHeight = 0.98f;

    private const float Height = 1.8f;

    /// <summary>The right half and the middle, in metres; the left half mirrors the right one.</summary>
    private static readonly (HumanBone Bone, HumanBone Parent, Vector3 Position)[] Plan =
    [
        (Spine, Hips, new(0f, 1.10f, 0f)),
        (Chest, Spine, new(0f, 1.28f, 0f)),
        (Neck, Chest, new(0f, 1.50f, 0f)),
        (Head, Neck, new(0f, 1.60f, 0.01f)),
        (RightShoulder, Chest, new(0.03f, 1.45f, 0.01f)),
        (RightUpperArm, RightShoulder, new(0.17f, 1.42f, 0f)),
        (RightLowerArm, RightUpperArm, new(0.40f, 1.22f, -0.01f)),
        (RightHand, RightLowerArm, new(0.60f, 1.02f, 0.02f)),
        (RightThumb, RightHand, new(0.615f, 0.995f, 0.05f)),
        (RightIndex, RightHand, new(0.663f, 0.957f, 0.052f)),
        (RightIndexTip, RightIndex, new(0.693f, 0.927f, 0.055f)),
        (RightFingers, RightHand, new(0.663f, 0.957f, 0.012f)),
        (RightFingersTip, RightFingers, new(0.693f, 0.927f, 0.012f)),
        (RightUpperLeg, Hips, new(0.095f, 0.94f, 0f)),
        (RightLowerLeg, RightUpperLeg, new(0.12f, 0.52f, 0.01f)),
        (RightFoot, RightLowerLeg, new(0.13f, 0.10f, -0.02f)),
        (RightToes, RightFoot, new(0.14f, 0.03f, 0.13f)),
    ];

    private static readonly Vector3 HipsRest = new(0f, HipsHeight, 0f);

    public static Bone[] Build(HumanProportions proportions)
    {
        var planned = new Bone[Skeleton.HumanBoneCount];
        var positions = new Vector3[Skeleton.HumanBoneCount];
        planned[(int)Hips] = new Bone(nameof(Hips), -1, HipsRest);
        positions[(int)Hips] = HipsRest;
        foreach (var (bone, parent, position) in Plan)
        {
            Add(bone, parent, position);
            if (bone >= RightShoulder)
            {
                Add(bone.Mirrored(), parent.Mirrored(), position with { X = -position.X });
            }
        }

        // The soles stay on the ground: whatever the legs gain lifts the hips.
        var lift = new Vector3(0f, planned[(int)RightToes].Rest.Y - positions[(int)RightToes].Y, 0f);
        var top = positions[(int)Head].Y + (Height - planned[(int)Head].Rest.Y) * proportions.Head + lift.Y;
        return [.. planned.Select((bone, i) => bone with { Rest = (positions[i] + lift) * (proportions.Height / top) })];

        void Add(HumanBone bone, HumanBone parent, Vector3 position)
        {
            planned[(int)bone] = new Bone(bone.ToString(), (int)parent, position);
            positions[(int)bone] = positions[(int)parent] + (position - planned[(int)parent].Rest) * BoneScale(bone, proportions);
        }
    }

    private static Vector3 BoneScale(HumanBone bone, HumanProportions p) =>
        (bone is < RightShoulder or (>= LeftUpperLeg and < RightUpperLeg) ? bone.Mirrored() : bone) switch
        {
            Spine or Chest or Neck => new Vector3(p.Torso),
            Head => new Vector3(p.Neck),
            RightShoulder => new Vector3(p.Shoulders, p.Torso, 1f),
            // Broad shoulders hang lower, so that they keep their slope.
            RightUpperArm => new Vector3(p.Shoulders, p.Shoulders * p.Shoulders, 1f),
            RightLowerArm or RightHand => new Vector3(p.Arms),
            RightUpperLeg => new Vector3(p.Hips, 1f, 1f),
            RightLowerLeg or RightFoot => new Vector3(1f, p.Legs, 1f),
            RightToes => new Vector3(1f, 1f, p.Feet),
            _ => new Vector3(p.Hands),
        };
}
