using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters;

/// <summary>
/// An attachment point: a bone, with an offset and rotation in the rest pose. In a palm, +z is where the fist points and +y the thumb's
/// side.
/// </summary>
public readonly record struct Socket(HumanBone Bone, Vector3 Offset, Quaternion Rotation)
{
    /// <summary>Model-space position in a solved pose.</summary>
    public Vector3 PositionIn(Pose pose) =>
        pose.ModelPositions[(int)Bone] + Vector3.Transform(Offset, pose.ModelRotations[(int)Bone]);

    /// <summary>Parents an object to the socket's bone.</summary>
    public void Attach(Animator animator, SceneObject thing)
    {
        thing.SetParent(animator.GetBone(Bone), keepWorld: false);
        thing.LocalPosition = Offset;
        thing.LocalRotation = Rotation;
    }
}
