namespace Skyline.TestSupport;

/// <summary>Measures the memory that some work leaves behind.</summary>
internal static class Garbage
{
    /// <summary>
    /// The bytes that a round of the work costs once it is warm. The least of several counts: the platform's own tables grow now and then.
    /// </summary>
    public static long Of(Action work)
    {
        work();
        var least = long.MaxValue;
        for (var round = 0; round < 3 && least > 0; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            work();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }
}
