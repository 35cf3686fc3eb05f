using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Pools;

/// <summary>A component that pools instances of one template; inactive instances are free.</summary>
public abstract class SimplePool<T> : Component where T : Component
{
    private readonly List<T> _pool = [];

    public required ITemplate<T> Prefab { get; init; }

    /// <summary>Fills the pool as soon as its object is created.</summary>
    public bool InitOnStart { get; init; }

    /// <summary>How many objects are made in advance.</summary>
    public int CountInstancedObjectsOnStart { get; init; }

    /// <summary>All objects, in use or free.</summary>
    public IReadOnlyList<T> Pool => _pool;

    /// <summary>All objects in use.</summary>
    public IEnumerable<T> Active => _pool.Where(IsInUse);

    public bool HasActive => _pool.Exists(IsInUse);

    /// <summary>Makes the objects that are wanted in advance.</summary>
    public void InitDefault()
    {
        for (var i = 0; i < CountInstancedObjectsOnStart; i++)
        {
            _pool.Add(Instantiate());
        }
    }

    /// <summary>Shows the first object that is free, or a new one.</summary>
    public virtual T Spawn()
    {
        DropDestroyed();
        if (_pool.Find(static o => !IsInUse(o)) is not { } spawned)
        {
            _pool.Add(spawned = Instantiate());
        }

        spawned.Object.IsActive = true;
        return spawned;
    }

    public virtual T Spawn(Vector3 pos, Quaternion rot)
    {
        var spawned = Spawn();
        spawned.Object.SetPositionAndRotation(pos, rot);
        return spawned;
    }

    /// <summary>Hides an object and keeps it for later, also one that was made elsewhere.</summary>
    public virtual void Despawn(T? o)
    {
        if (!o.Exists())
        {
            DropDestroyed();
            return;
        }

        o.Object.IsActive = false;
        if (!_pool.Contains(o))
        {
            _pool.Add(o);
        }
    }

    /// <summary>Takes back all objects in use.</summary>
    public virtual void Reset()
    {
        for (var i = 0; i < _pool.Count; i++)
        {
            if (IsInUse(_pool[i]))
            {
                Despawn(_pool[i]);
            }
        }
    }

    /// <summary>Makes one more object, hidden.</summary>
    protected abstract T Instantiate();

    protected override void OnCreated()
    {
        if (InitOnStart)
        {
            InitDefault();
        }
    }

    // Checks the object's own active flag: under an inactive parent all would seem free and be handed out twice.
    private static bool IsInUse(T o) => o.IsAlive && o.Object.IsActive;

    private void DropDestroyed() => _pool.RemoveAll(static o => !o.IsAlive);
}
