/*
 * Lets a caller shoot a strand at an object or a point, move its far end to another target, and
 * end it at once or over time.
 */
using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Webs;

/// <summary>A web strand that is seen.</summary>
public interface IWebRenderer
{
    event Action? OnSpawnComplete;

    event Action? OnDestroyed;

    void Shoot(SceneObject from, SceneObject to);

    void Shoot(SceneObject from, Vector3 point);

    void SetTargetConstraint(SceneObject target);

    void Despawn(bool detachStart, bool detachFinish);

    void Destroy(float duration);

    void Destroy();
}
