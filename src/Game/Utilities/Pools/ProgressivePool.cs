namespace Skyline.Utilities.Pools;

/// <summary>A pool of self-returning objects, such as icons that fly across the UI.</summary>
public sealed class ProgressivePool : Pool<OldPoolObject>
{
    public override OldPoolObject Spawn()
    {
        var spawned = base.Spawn();
        spawned.Reset();
        return spawned;
    }

    protected override OldPoolObject Instantiate()
    {
        var created = base.Instantiate();
        created.InitPool(this);
        return created;
    }
}
