using System.Numerics;
using Skyline.Engine.Core.Numerics;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>Turns rig controls into a pose of the reference skeleton: torso first, then limb IK.</summary>
/// <param name="hasGround">Keeps the trunk on the ground and hands and feet out of it, for a body that lies, rolls or crawls.</param>
/// <param name="walks">Lets legs straighten gradually, so that no knee snaps at the end of a step.</param>
internal sealed class ControlRig(bool hasGround, bool walks)
{
    private const float LowerBack = 0.45f;
    private const float NeckShare = 0.4f;

    private const float HandHeight = 0.05f;
    private const float AnkleHeight = 0.07f;

    private static readonly Vector3 Heel = new(0f, -0.10f, -0.05f);

    /// <summary>How thick the trunk is around its joints.</summary>
    private static readonly (HumanBone Bone, float Radius)[] Trunk =
        [(Hips, 0.115f), (Spine, 0.11f), (Chest, 0.12f), (Neck, 0.07f), (Head, 0.13f)];

    private static readonly Skeleton Skeleton = new();

    private readonly Pose _pose = new(Skeleton);

    public Pose Pose => _pose;

    public void Apply(in RigControls controls)
    {
        var body = Maths.Euler(controls.BodyRotation);
        _pose.HipsOffset = controls.Hips;
        _pose[Hips] = body * Maths.Euler(controls.Pelvis);
        _pose[Spine] = Maths.Euler(controls.Waist * LowerBack);
        _pose[Chest] = Maths.Euler(controls.Waist * (1f - LowerBack));
        LiftShoulder(controls.LeftArm, LeftShoulder, -1f);
        LiftShoulder(controls.RightArm, RightShoulder, 1f);
        _pose.Solve();
        TurnHead(body * Maths.Euler(controls.Look));
        if (hasGround)
        {
            _pose.Solve();
            KeepTrunkUp();
        }

        PlaceArm(controls.LeftArm, LeftUpperArm, -1f, body);
        PlaceArm(controls.RightArm, RightUpperArm, 1f, body);
        var toRoot = Maths.Euler(0f, -controls.Heading, 0f);
        PlaceLeg(controls.LeftLeg, LeftUpperLeg, -1f, body, toRoot, controls.Travel);
        PlaceLeg(controls.RightLeg, RightUpperLeg, 1f, body, toRoot, controls.Travel);
        _pose.Solve();
    }

    private static Vector3 Sided(Vector3 position, float side) => position with { X = position.X * side };

    /// <summary>The collar goes along with the hand: up with a raised arm, ahead with a reaching one.</summary>
    private void LiftShoulder(in Arm arm, HumanBone shoulder, float side)
    {
        var lift = MathF.Max(0f, arm.Up + 0.1f) * 24f + arm.Shrug * 15f;
        var reach = Math.Clamp(arm.Ahead, -0.5f, 1f) * 16f;
        _pose[shoulder] = Maths.Euler(0f, -reach * side, lift * side);
    }

    private void KeepTrunkUp()
    {
        var sunk = 0f;
        foreach (var (bone, radius) in Trunk)
        {
            sunk = MathF.Max(sunk, radius - _pose.ModelPositions[(int)bone].Y);
        }

        if (sunk > 0f)
        {
            _pose.HipsOffset += new Vector3(0f, sunk, 0f);
            _pose.Solve();
        }
    }

    private void TurnHead(Quaternion look)
    {
        var rotation = Quaternion.Conjugate(_pose.ModelRotations[(int)Chest]) * look;
        var neck = Quaternion.Slerp(Quaternion.Identity, rotation, NeckShare);
        _pose[Neck] = neck;
        _pose[Head] = Quaternion.Conjugate(neck) * rotation;
    }

    private void PlaceArm(in Arm arm, HumanBone upper, float side, Quaternion body)
    {
        var root = _pose.ModelPositions[(int)upper];
        var direction = Vector3.Transform(Sided(new Vector3(arm.Out, arm.Up, arm.Ahead), side).Normalized(), body);
        var goal = root + direction * (MathF.Min(arm.Reach, 1f) * Length(upper));
        goal.Y = hasGround ? MathF.Max(goal.Y, HandHeight) : goal.Y;
        var elbow = Vector3.Transform(Sided(arm.Elbow, side), body);
        var (upperRotation, lowerRotation) = PlaceLimb(upper, goal, elbow, Vector3.UnitZ);

        // A forearm turns along its whole length: half of the roll shows below the elbow, half at the wrist.
        var axis = (Skeleton[upper + 2] - Skeleton[upper + 1]).Normalized();
        var half = Quaternion.CreateFromAxisAngle(axis, arm.Roll * 0.5f * side * Maths.DegreesToRadians);
        _pose[upper + 1] = Quaternion.Conjugate(upperRotation) * lowerRotation * half;
        _pose[upper + 2] = half * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, arm.Wrist * -side * Maths.DegreesToRadians);
        CloseHand(upper + 2, arm.Grip, side);
    }

    private void CloseHand(HumanBone hand, float grip, float side)
    {
        var knuckles = Maths.Euler(0f, 0f, -side * Maths.Lerp(-8f, 88f, grip));
        var tips = Maths.Euler(0f, 0f, -side * Maths.Lerp(-4f, 112f, grip));
        _pose[hand + 1] = Maths.Euler(0f, side * Maths.Lerp(-20f, 25f, grip), -side * Maths.Lerp(0f, 50f, grip));
        _pose[hand + 2] = _pose[hand + 4] = knuckles;
        _pose[hand + 3] = _pose[hand + 5] = tips;
    }

    private void PlaceLeg(in Leg leg, HumanBone upper, float side, Quaternion body, Quaternion toRoot, Vector3 travel)
    {
        var root = _pose.ModelPositions[(int)upper];
        var (step, placed) = Stand(leg, upper, side);
        step = Vector3.Transform(step - travel, toRoot);
        placed = toRoot * placed;
        var hang = root + Vector3.Transform(Sided(leg.Hang, side).Normalized(), body) * (MathF.Min(leg.Reach, 1f) * Length(upper));
        hang.Y = hasGround ? MathF.Max(hang.Y, AnkleHeight) : hang.Y;
        var goal = Vector3.Lerp(step, hang, leg.Freedom);
        if (walks)
        {
            goal = root + (goal - root) * Straighten(Vector3.Distance(root, goal) / Length(upper));
        }

        // The knee bends about the pelvis' own axis, whichever way the leg goes, a little turned out with the foot.
        var pelvis = Quaternion.Slerp(_pose.ModelRotations[(int)Hips], body, 0.5f);
        var outward = leg.Knee * 60f + leg.Turn * (1f - leg.Freedom) * 0.7f;
        var axis = Vector3.Transform(Vector3.UnitX, pelvis * Maths.Euler(0f, outward * side, 0f));
        var knee = Vector3.Cross(goal - root, axis);
        var (_, shin) = PlaceLimb(upper, goal, knee, -Vector3.UnitZ);

        var foot = Quaternion.Slerp(placed, shin * Maths.Euler(leg.Heel, leg.Turn * 0.5f * side, 0f), leg.Freedom);
        _pose[upper + 2] = Quaternion.Conjugate(shin) * foot;
        _pose[upper + 3] = Maths.Euler(-Math.Clamp(leg.Heel, 0f, 50f) * (1f - leg.Freedom), 0f, 0f);
    }

    /// <summary>The part of its way that a foot goes: a leg that is nearly straight gives less and less.</summary>
    private static float Straighten(float reach)
    {
        const float bent = 0.96f;
        const float rest = 1f - bent;
        return reach < bent ? 1f : (bent + rest * (1f - MathF.Exp((bent - reach) / rest))) / reach;
    }

    /// <summary>Ankle position and foot rotation of a planted foot, pivoting on the ball or heel.</summary>
    private (Vector3 Ankle, Quaternion Foot) Stand(in Leg leg, HumanBone upper, float side)
    {
        var (ankle, ball) = (Skeleton[upper + 2], Skeleton[upper + 3]);
        var pivot = leg.Heel >= 0f ? ball : ankle + Heel;
        var roll = Maths.Euler(leg.Heel, 0f, 0f);
        var rotation = Maths.Euler(0f, leg.Turn * side, 0f);
        var rolled = pivot - ball + Vector3.Transform(ankle - pivot, roll);
        return (ball + Sided(leg.Step, side) + Vector3.Transform(rolled, rotation), rotation * roll);
    }

    private float Length(HumanBone upper) =>
        Vector3.Distance(Skeleton[upper], Skeleton[upper + 1]) + Vector3.Distance(Skeleton[upper + 1], Skeleton[upper + 2]);

    /// <summary>Two-bone IK for a limb; returns the model rotations of both bones.</summary>
    /// <param name="upper">The upper half of the limb.</param>
    /// <param name="goal">Target of the hand or foot.</param>
    /// <param name="side">Pole vector of the elbow or knee.</param>
    /// <param name="fold">Direction in which the lower bone folds in the rest pose.</param>
    private (Quaternion Upper, Quaternion Lower) PlaceLimb(HumanBone upper, Vector3 goal, Vector3 side, Vector3 fold)
    {
        var upperHalf = Skeleton[upper + 1] - Skeleton[upper];
        var lowerHalf = Skeleton[upper + 2] - Skeleton[upper + 1];
        var root = _pose.ModelPositions[(int)upper];
        var (joint, end) = IkSolver.SolveTwoBone(root, goal, upperHalf.Length(), lowerHalf.Length(), side);

        var hinge = Vector3.Cross(side, end - root);
        var upperRotation = QuaternionMath.Between(upperHalf, Vector3.Cross(upperHalf, fold), joint - root, hinge);
        var lowerRotation = QuaternionMath.Between(lowerHalf, Vector3.Cross(lowerHalf, fold), end - joint, hinge);
        var parent = Skeleton.Bones[(int)upper].Parent;
        _pose[upper] = Quaternion.Conjugate(_pose.ModelRotations[parent]) * upperRotation;
        _pose[upper + 1] = Quaternion.Conjugate(upperRotation) * lowerRotation;
        return (upperRotation, lowerRotation);
    }
}
