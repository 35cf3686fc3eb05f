using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Pools;

/// <summary>A pool of one template that belongs to an object of a scene, such as the icons that fly across a window.</summary>
public sealed class ProgressivePool : Component
{
    private readonly List<OldPoolObject> _pool = [];

    public required ITemplate<OldPoolObject> Prefab { get; init; }

    /// <summary>What the pooled objects hang on; none for the scene itself.</summary>
    public SceneObject? Parent { get; init; }

    /// <summary>How many objects are made in advance.</summary>
    public int CountInstancedObjectsOnStart { get; init; }

    /// <summary>All objects in use.</summary>
    public IEnumerable<OldPoolObject> Active => _pool.Where(static o => o.IsAlive && o.Object.IsActive);

    /// <summary>Shows the first object that is free, or a new one.</summary>
    public OldPoolObject Spawn()
    {
        _pool.RemoveAll(static o => !o.IsAlive);
        var spawned = _pool.Find(static o => !o.Object.IsActive) ?? Instantiate();
        spawned.Object.IsActive = true;
        spawned.Reset();
        return spawned;
    }

    public OldPoolObject Spawn(Vector3 pos, Quaternion rot)
    {
        var spawned = Spawn();
        spawned.Object.SetPlace(pos, rot);
        return spawned;
    }

    /// <summary>Hides all objects in use.</summary>
    public void Reset() => _pool.ForEach(static o => o.Object.IsActive = false);

    protected override void OnCreated()
    {
        for (var i = 0; i < CountInstancedObjectsOnStart; i++)
        {
            Instantiate();
        }
    }

    private OldPoolObject Instantiate()
    {
        var made = Runtime.Scenes.Make(Prefab, parent: Parent, active: false);
        _pool.Add(made);
        return made;
    }
}
