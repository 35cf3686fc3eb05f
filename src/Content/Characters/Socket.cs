using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters;

/// <summary>
/// A place on a body where things are held or start from: a bone, and the way and turn from its joint in the resting body.
/// In a palm, ahead is where the fist points and up is the thumb's side.
/// </summary>
public readonly record struct Socket(HumanBone Bone, Vector3 Offset, Quaternion Turn)
{
    /// <summary>Where the socket is in a solved pose, in the body's own space.</summary>
    public Vector3 In(Pose pose) =>
        pose.ModelPositions[(int)Bone] + Vector3.Transform(Offset, pose.ModelRotations[(int)Bone]);

    /// <summary>Hangs a thing on the body, so that it goes with the bone.</summary>
    public void Hold(Animator animator, SceneObject thing)
    {
        thing.SetParent(animator.GetBone(Bone), keepWorld: false);
        thing.LocalPosition = Offset;
        thing.LocalRotation = Turn;
    }
}
