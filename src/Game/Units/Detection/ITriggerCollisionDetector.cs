using Skyline.Engine.Scenes;

namespace Skyline.Units.Detection;

/// <summary>A sphere around a unit that tells what comes in and goes out.</summary>
public interface ITriggerCollisionDetector
{
    event Action<SceneObject>? OnCollisionEnter;

    event Action<SceneObject>? OnCollisionExit;

    bool IsActive { get; set; }

    ITriggerCollisionDetector SetRadius(float radius);

    ITriggerCollisionDetector SetLayer(int layer);
}
