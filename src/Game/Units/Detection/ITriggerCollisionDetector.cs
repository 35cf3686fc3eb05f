using Skyline.Engine.Scenes;

namespace Skyline.Units.Detection;

/// <summary>A trigger sphere around a unit that reports enters and exits.</summary>
public interface ITriggerCollisionDetector
{
    event Action<SceneObject>? OnCollisionEnter;

    event Action<SceneObject>? OnCollisionExit;

    bool IsActive { get; set; }

    ITriggerCollisionDetector SetRadius(float radius);

    ITriggerCollisionDetector SetLayer(int layer);
}
