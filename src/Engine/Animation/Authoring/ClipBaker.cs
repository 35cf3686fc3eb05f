using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>Samples the control rig at a fixed rate into a clip.</summary>
internal sealed record ClipBaker(string Name, float Length)
{
    public required IReadOnlyList<ClipEvent> Events { get; init; }

    public required bool Loops { get; init; }

    public bool HoldsLastPose { get; init; }

    public float InterruptibleFrom { get; init; } = float.PositiveInfinity;

    public Vector3 Ground { get; init; }

    public bool ClampsToGround { get; init; }

    public Quaternion Tilt { get; init; } = Quaternion.Identity;

    public Vector3 Foothold { get; init; }

    public SkeletalClip Bake(Func<float, RigControls> controls)
    {
        const int bones = Skeleton.HumanBoneCount;
        var count = Math.Max(2, (int)MathF.Round(Length * SkeletalClip.FrameRate) + 1);
        var rotations = new Quaternion[count * bones];
        var hips = new Vector3[count];
        var positions = new Vector3[count];
        var headings = new float[count];
        var rig = new ControlRig(ClampsToGround, walks: Ground != Vector3.Zero);
        var stand = new Vector3(0f, ReferenceSkeleton.HipsHeight, 0f);
        for (var i = 0; i < count; i++)
        {
            var moment = controls(Length * i / (count - 1));
            rig.Apply(moment);
            rig.Pose[HumanBone.Hips] = Tilt * rig.Pose[HumanBone.Hips];
            rig.Pose.Rotations.CopyTo(rotations.AsSpan(i * bones));
            hips[i] = Foothold + Vector3.Transform(stand + rig.Pose.HipsOffset, Tilt) - stand;
            positions[i] = moment.Travel;
            headings[i] = moment.Heading;
        }

        Align(rotations, bones);
        return new SkeletalClip(Name, Length, rotations, hips, Events)
        {
            Loops = Loops,
            HoldsLastPose = HoldsLastPose,
            InterruptibleFrom = InterruptibleFrom,
            Travel = Ground,
            Root = Array.Exists(positions, static p => !p.IsZero()) || Array.Exists(headings, static h => h != 0f)
                ? new RootMotionTrack(Length, positions, headings)
                : null,
        };
    }

    /// <summary>q and -q are the same rotation; neighbouring frames need the same sign to interpolate.</summary>
    private static void Align(Quaternion[] rotations, int bones)
    {
        for (var i = bones; i < rotations.Length; i++)
        {
            if (Quaternion.Dot(rotations[i - bones], rotations[i]) < 0f)
            {
                rotations[i] = -rotations[i];
            }
        }
    }
}
