using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Pools;

/// <summary>A pool whose objects share one parent.</summary>
public abstract class Pool<T> : SimplePool<T> where T : Component
{
    /// <summary>Null for the scene root.</summary>
    public SceneObject? Parent { get; init; }

    protected override T Instantiate() => Runtime.Scenes.Instantiate(Prefab, parent: Parent, active: false);
}
