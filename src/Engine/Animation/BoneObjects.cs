using Skyline.Engine.Core;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Animation;

/// <summary>Scene objects that follow bones, created on demand. Reading their transform evaluates the pose.</summary>
internal sealed class BoneObjects(Animator animator) : ITransformSource
{
    private readonly SceneObject?[] _objects = new SceneObject?[animator.Skeleton.Count];
    private readonly List<int> _requested = [];

    public SceneObject this[int bone]
    {
        get
        {
            if (_objects[bone].Exists())
            {
                return _objects[bone]!;
            }

            var created = new SceneObject(animator.Skeleton.Bones[bone].Name, animator.Object);
            _objects[bone] = created;
            if (!_requested.Contains(bone))
            {
                _requested.Add(bone);
            }

            Place(created, bone, animator.Pose);
            created.TransformSource = this;

            // Otherwise it joins the scene with its character, who may be built on any thread.
            if (animator.Object.Scene is not null)
            {
                Runtime.Current.Scenes.Add(created, inject: false);
            }

            return created;
        }
    }

    public void RefreshTransform() => animator.EnsurePose();

    public void MarkMoved()
    {
        foreach (var bone in _requested)
        {
            _objects[bone]!.MarkMoved();
        }
    }

    public void Follow(Pose pose)
    {
        foreach (var bone in _requested)
        {
            Place(_objects[bone]!, bone, pose);
        }
    }

    private static void Place(SceneObject created, int bone, Pose pose)
    {
        created.LocalPosition = pose.ModelPositions[bone];
        created.LocalRotation = pose.ModelRotations[bone];
    }
}
