using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Scenes;

/// <summary>Sibling order and bulk operations on scene objects.</summary>
public static class GameObjectsUtility
{
    /// <summary>Makes the object the last sibling, which in UI draws on top.</summary>
    public static void UpOnHierarchy(this SceneObject obj) => obj.SiblingIndex = int.MaxValue;

    public static void DownOnHierarchy(this SceneObject obj) => obj.SiblingIndex = 0;

    public static void UnderTargetOnHierarchy(this SceneObject obj, SceneObject target) =>
        obj.SiblingIndex = Math.Max(target.SiblingIndex - 1, 0);

    /// <summary>Destroys all children.</summary>
    public static SceneObject Clear(this SceneObject transform)
    {
        foreach (var child in transform.Children)
        {
            child.Destroy();
        }

        return transform;
    }

    /// <summary>Sets the active flag of all non-null objects.</summary>
    public static void SetActive(this IEnumerable<SceneObject?> objects, bool state)
    {
        foreach (var thing in objects)
        {
            if (thing.Exists())
            {
                thing.IsActive = state;
            }
        }
    }
}
