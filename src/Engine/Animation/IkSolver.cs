using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Animation;

/// <summary>Two-bone and look-at IK on a solved pose, in model space.</summary>
internal static class IkSolver
{
    private const float MaxNeckAngle = 70f;

    /// <summary>Metres by which a limb counts as bent the natural way, which decides for a straight one.</summary>
    private const float LeastBend = 0.04f;

    /// <summary>The bone at the root of a limb; its next two follow it in the list of bones.</summary>
    public static HumanBone RootOf(Limb limb) => limb switch
    {
        Limb.LeftFoot => HumanBone.LeftUpperLeg,
        Limb.RightFoot => HumanBone.RightUpperLeg,
        Limb.LeftHand => HumanBone.LeftUpperArm,
        _ => HumanBone.RightUpperArm,
    };

    /// <summary>Moves a limb's end toward a target. Knees go on pointing ahead and elbows back, also out of a straight limb.</summary>
    public static void Reach(Pose pose, Limb limb, Vector3 target, float weight)
    {
        var upper = (int)RootOf(limb);
        var (root, joint, end) = (pose.ModelPositions[upper], pose.ModelPositions[upper + 1], pose.ModelPositions[upper + 2]);
        var goal = Vector3.Lerp(end, target, Math.Clamp(weight, 0f, 1f));
        var ahead = limb is Limb.LeftFoot or Limb.RightFoot ? Vector3.UnitZ : -Vector3.UnitZ;
        var natural = Vector3.Transform(ahead, pose.ModelRotations[upper]) * LeastBend;
        var side = Maths.ProjectOnPlane(joint - root, (end - root).Normalized()) + natural;
        var bent = SolveTwoBone(root, goal, Vector3.Distance(root, joint), Vector3.Distance(joint, end), side);

        var upperRotation = QuaternionMath.Between(joint - root, bent.Joint - root);
        var lowerRotation = QuaternionMath.Between(Vector3.Transform(end - joint, upperRotation), bent.End - bent.Joint) * upperRotation;
        Rotate(pose, upper, upperRotation * pose.ModelRotations[upper]);
        var lower = lowerRotation * pose.ModelRotations[upper + 1];
        pose.Solve(upper);
        Rotate(pose, upper + 1, lower);
        pose.Solve(upper);
    }

    /// <summary>Sets a bone's rotation in model space.</summary>
    public static void Rotate(Pose pose, HumanBone bone, Quaternion rotation, float weight)
    {
        var index = (int)bone;
        Rotate(pose, index, Quaternion.Slerp(pose.ModelRotations[index], rotation, Math.Clamp(weight, 0f, 1f)));
        pose.Solve(index);
    }

    /// <summary>Rotates neck and head toward a point, within the neck's limit.</summary>
    public static void LookAt(Pose pose, Vector3 point, float weight)
    {
        const int neck = (int)HumanBone.Neck, head = (int)HumanBone.Head;
        var ahead = Vector3.Transform(Vector3.UnitZ, pose.ModelRotations[head]);
        var offset = point - pose.ModelPositions[head];
        var angle = Maths.Angle(ahead, offset);
        if (offset.IsZero() || angle < 0.1f)
        {
            return;
        }

        var part = Math.Clamp(weight, 0f, 1f) * MathF.Min(1f, MaxNeckAngle / angle);
        var rotation = Quaternion.Slerp(Quaternion.Identity, QuaternionMath.Between(ahead, offset), part);
        var half = Quaternion.Slerp(Quaternion.Identity, rotation, 0.4f);
        var headGoal = rotation * pose.ModelRotations[head];
        Rotate(pose, neck, half * pose.ModelRotations[neck]);
        pose.Solve(neck);
        Rotate(pose, head, headGoal);
        pose.Solve(head);
    }

    /// <summary>Joint and end positions of a two-bone chain, bent toward the given side.</summary>
    public static (Vector3 Joint, Vector3 End) SolveTwoBone(Vector3 root, Vector3 goal, float upper, float lower, Vector3 side)
    {
        var offset = goal - root;
        var direction = offset.IsZero() ? -Vector3.UnitY : Vector3.Normalize(offset);
        var distance = Math.Clamp(offset.Length(), MathF.Abs(upper - lower) + 0.01f, (upper + lower) * 0.9995f);
        var along = (upper * upper + distance * distance - lower * lower) / (2f * distance);
        var aside = Maths.ProjectOnPlane(side, direction).Normalized();
        if (aside == Vector3.Zero)
        {
            aside = Maths.ProjectOnPlane(Vector3.UnitZ + Vector3.UnitY * 0.1f, direction).Normalized();
        }

        var joint = root + direction * along + aside * MathF.Sqrt(MathF.Max(0f, upper * upper - along * along));
        return (joint, root + direction * distance);
    }

    private static void Rotate(Pose pose, int bone, Quaternion rotation) =>
        pose.Rotations[bone] =
            Quaternion.Normalize(Quaternion.Conjugate(pose.ModelRotations[pose.Skeleton.Bones[bone].Parent]) * rotation);
}
