/*
 * Wraps a trigger sphere on its own scene object and turns the engine's trigger callbacks into
 * events that carry the other collider's object. Initialize has to run before SetRadius, which
 * needs the sphere it creates.
 */
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Units.Detection;

/// <inheritdoc cref="ITriggerCollisionDetector"/>
public sealed class TriggerCollisionDetector : Component, ITriggerCollisionDetector
{
    private SphereCollider _sphereCollider = null!;

    public event Action<SceneObject>? OnCollisionEnter;

    public event Action<SceneObject>? OnCollisionExit;

    /// <summary>
    /// Reads the state in the scene but writes the object's own flag, so the value read can differ
    /// from the one just set.
    /// </summary>
    public bool IsActive
    {
        get => Object.IsActiveInScene;
        set => Object.IsActive = value;
    }

    /// <summary>Adds the sphere; call once before use.</summary>
    public void Initialize()
    {
        Object.Add(new PhysicsBody { IsKinematic = true });
        _sphereCollider = Object.Add(new SphereCollider { IsTrigger = true });
    }

    public ITriggerCollisionDetector SetRadius(float radius)
    {
        _sphereCollider.Radius = radius;
        return this;
    }

    public ITriggerCollisionDetector SetLayer(int layer)
    {
        Object.Layer = layer;
        return this;
    }

    protected override void OnTriggerEntered(Collider other) => OnCollisionEnter?.Invoke(other.Object);

    protected override void OnTriggerExited(Collider other) => OnCollisionExit?.Invoke(other.Object);
}
