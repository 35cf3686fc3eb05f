using Skyline.Engine.Core;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Utilities.Scenes;

/// <summary>Frees memory between scenes.</summary>
public static class ResourcesUtility
{
    /// <summary>Releases the previous scene's memory. It blocks the game, so call it behind a loading screen.</summary>
    public static async Task UnloadUnusedAssets()
    {
        DevLogs.Log("Start unloading unused assets");
        await Runtime.Current.Tasks.NextFrame();
        GC.Collect();
        DevLogs.Log("End unloading unused assets");
    }
}
