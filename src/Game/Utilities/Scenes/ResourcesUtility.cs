using Skyline.Engine.Core;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Utilities.Scenes;

/// <summary>Frees the memory of what is gone.</summary>
public static class ResourcesUtility
{
    /// <summary>Has the memory released by another thread. Not awaited to its end: the same input must give the same frames.</summary>
    public static async Task UnloadUnusedAssets()
    {
        DevLogs.Log("Start unloading unused assets");
        await Runtime.Current.Tasks.NextFrame();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        DevLogs.Log("End unloading unused assets");
    }
}
