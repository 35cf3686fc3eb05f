using Skyline.Engine.Core;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Utilities.Scenes;

/// <summary>Frees the memory of what is gone.</summary>
public static class ResourcesUtility
{
    /// <summary>
    /// Has the memory released by another thread, if there is enough of it. Not awaited to its end: the same input must give the same
    /// frames.
    /// </summary>
    public static async Task UnloadUnusedAssets()
    {
        DevLogs.Log("Start unloading unused assets");
        await Runtime.Current.Tasks.NextFrame();
        // A forced collection would now and then stop the game for 50 ms: the runtime has ended the thread that should do it.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
        DevLogs.Log("End unloading unused assets");
    }
}
