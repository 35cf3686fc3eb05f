using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>A camera that can be turned and that follows something.</summary>
public interface ICamera : IBaseCamera
{
    SceneObject Transform { get; }

    /// <summary>Across and up.</summary>
    Vector2 AxisRotations { get; set; }

    bool IsActive { get; set; }

    void Reset();

    void SetFollowTarget(SceneObject unit);

    void SetTargets(IReadOnlyList<SceneObject> units);

    void SetCameraDistance(float distanceToTarget);
}
