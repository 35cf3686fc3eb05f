using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Content.Characters;

/// <summary>A place on a body where things are held or start from: a bone and the way from its joint in the resting body.</summary>
public readonly record struct Socket(HumanBone Bone, Vector3 Offset)
{
    /// <summary>Where the socket is in a solved pose, in the body's own space.</summary>
    public Vector3 In(Pose pose) =>
        pose.ModelPositions[(int)Bone] + Vector3.Transform(Offset, pose.ModelRotations[(int)Bone]);
}
