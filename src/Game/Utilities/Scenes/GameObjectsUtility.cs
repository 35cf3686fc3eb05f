using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Scenes;

/// <summary>The order of objects under one parent, and changes to many objects at once.</summary>
public static class GameObjectsUtility
{
    /// <summary>Brings an object behind all its siblings in their order, which in a window is in front of them.</summary>
    public static void UpOnHierarchy(this SceneObject obj) => obj.SiblingIndex = int.MaxValue;

    public static void DownOnHierarchy(this SceneObject obj) => obj.SiblingIndex = 0;

    public static void UnderTargetOnHierarchy(this SceneObject obj, SceneObject target) =>
        obj.SiblingIndex = Math.Max(target.SiblingIndex - 1, 0);

    /// <summary>Destroys all that hangs below an object.</summary>
    public static SceneObject Clear(this SceneObject transform)
    {
        foreach (var child in transform.Children)
        {
            child.Destroy();
        }

        return transform;
    }

    /// <summary>Switches all objects that are there.</summary>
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
