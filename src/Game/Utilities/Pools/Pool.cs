using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Pools;

/// <summary>A pool whose objects hang on one object of the scene.</summary>
public abstract class Pool<T> : SimplePool<T> where T : Component
{
    /// <summary>None for the scene itself.</summary>
    public SceneObject? Parent { get; init; }

    protected override T Instantiate() => Runtime.Scenes.Make(Prefab, parent: Parent, active: false);
}
