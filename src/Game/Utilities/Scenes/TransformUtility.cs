using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Scenes;

/// <summary>Places objects by others.</summary>
public static class TransformUtility
{
    public static void SetPositionAndRotation(this SceneObject transform, SceneObject targetTransform) =>
        transform.SetPlace(targetTransform.Position, targetTransform.Rotation);
}
