using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Animation;

/// <summary>Evaluates a pose: layers, lean, inertialization, then IK.</summary>
internal sealed class PoseEvaluator(Skeleton skeleton, AnimatorLayer whole, AnimatorLayer upper, Inertializer momentum)
{
    private const float MinLean = 0.02f;
    private const float NeckAgainstLean = -0.6f;

    private static readonly float[] UpperMask = CreateUpperMask();

    private readonly IkGoal[] _goals = [new(), new(), new(), new()];

    public Pose Pose { get; } = new(skeleton);

    public Vector3 LookPoint { get; set; }

    public float LookWeight { get; set; }

    /// <summary>True while any IK goal is set; the pose then depends on the world transform.</summary>
    public bool HasGoals => LookWeight > 0f || Array.Exists(_goals, static g => g.IsSet);

    public IkGoal Goal(Limb limb) => _goals[(int)limb];

    /// <param name="blend">Scratch buffer.</param>
    /// <param name="lean">Lean as a rotation vector.</param>
    /// <param name="lift">How far the body is drawn above its place, in metres of the reference body.</param>
    /// <param name="time">The animator's time, for transitions.</param>
    /// <param name="owner">The model's transform, for world-space IK goals.</param>
    public void Evaluate(PoseBlend blend, Vector3 lean, float lift, double time, SceneObject owner)
    {
        var hips = Vector3.Zero;
        whole.Sample(blend);
        blend.Write(Pose.Rotations, ref hips);
        if (!upper.IsEmpty)
        {
            upper.Sample(blend);
            blend.Write(Pose.Rotations, ref hips, UpperMask);
        }

        if (whole.IsGait && lean.Length() > MinLean)
        {
            ApplyLean(lean, ref hips);
        }

        momentum.Apply(Pose.Rotations, ref hips, owner, time);
        hips.Y += lift;
        Pose.HipsOffset = hips * skeleton.Size;
        Pose.Solve();
        ApplyIk(owner);
    }

    private static float[] CreateUpperMask()
    {
        var mask = new float[Skeleton.HumanBoneCount];
        Array.Fill(mask, 1f, (int)HumanBone.Chest, HumanBone.LeftUpperLeg - HumanBone.Chest);
        mask[(int)HumanBone.Spine] = 0.4f;
        mask[(int)HumanBone.Chest] = 0.8f;
        return mask;
    }

    /// <summary>Tips the body over its feet, which stay where they are; the head keeps more upright.</summary>
    private void ApplyLean(Vector3 lean, ref Vector3 hips)
    {
        Pose.HipsOffset = hips * skeleton.Size;
        Pose.Solve();
        var left = Foot(HumanBone.LeftFoot);
        var right = Foot(HumanBone.RightFoot);

        var rotation = QuaternionMath.FromVector(lean);
        var stand = new Vector3(0f, ReferenceSkeleton.HipsHeight, 0f);
        hips = Vector3.Transform(stand + hips, rotation) - stand;
        Pose[HumanBone.Hips] = rotation * Pose[HumanBone.Hips];
        Pose[HumanBone.Neck] = QuaternionMath.FromVector(lean * NeckAgainstLean) * Pose[HumanBone.Neck];
        Pose.HipsOffset = hips * skeleton.Size;
        Pose.Solve();
        Put(Limb.LeftFoot, left);
        Put(Limb.RightFoot, right);

        (Vector3 Position, Quaternion Rotation) Foot(HumanBone bone) => (Pose.ModelPositions[(int)bone], Pose.ModelRotations[(int)bone]);

        void Put(Limb limb, (Vector3 Position, Quaternion Rotation) foot)
        {
            IkSolver.Reach(Pose, limb, foot.Position, 1f);
            IkSolver.Rotate(Pose, IkSolver.RootOf(limb) + 2, foot.Rotation, 1f);
        }
    }

    private void ApplyIk(SceneObject owner)
    {
        for (var i = 0; i < _goals.Length; i++)
        {
            var goal = _goals[i];
            if (goal.PositionWeight > 0f)
            {
                IkSolver.Reach(Pose, (Limb)i, owner.ToLocal(goal.Position), goal.PositionWeight);
            }

            if (goal.RotationWeight > 0f)
            {
                var rotation = Quaternion.Conjugate(owner.Rotation) * goal.Rotation;
                IkSolver.Rotate(Pose, IkSolver.RootOf((Limb)i) + 2, rotation, goal.RotationWeight);
            }
        }

        if (LookWeight > 0f)
        {
            IkSolver.LookAt(Pose, owner.ToLocal(LookPoint), LookWeight);
        }
    }
}
