using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Scenes;

/// <summary>Transform helpers.</summary>
public static class TransformUtility
{
    public static void SetPositionAndRotation(this SceneObject transform, SceneObject targetTransform) =>
        transform.SetPositionAndRotation(targetTransform.Position, targetTransform.Rotation);
}
