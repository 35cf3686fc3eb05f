namespace Skyline.Engine.Core;

/// <summary>
/// Collects young garbage in the time that frames leave. Else most collections fall into those that make much at once, such as a window's
/// first frame.
/// </summary>
public sealed class IdleCollector
{
    /// <summary>A third of what the runtime lets gather before it collects by itself.</summary>
    private const long MostBytes = 2 << 20;

    private int _collections;
    private long _allocated;

    /// <summary>Call when a frame has a few milliseconds left.</summary>
    public void Run()
    {
        var allocated = GC.GetTotalAllocatedBytes();
        if (GC.CollectionCount(0) == _collections)
        {
            if (allocated - _allocated < MostBytes)
            {
                return;
            }

            GC.Collect(0);
        }

        _collections = GC.CollectionCount(0);
        _allocated = allocated;
    }
}
