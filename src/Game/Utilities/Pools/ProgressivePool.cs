namespace Skyline.Utilities.Pools;

/// <summary>A pool of objects that come back by themselves, such as the icons that fly across a window.</summary>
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
        var made = base.Instantiate();
        made.InitPool(this);
        return made;
    }
}
