using Skyline.Configuration;
using Skyline.Configuration.Remote;
using Skyline.Engine.Core;
using Skyline.Engine.Debugging;

namespace Skyline.Debugging.Options;

/// <summary>Wipes what is stored, and fetches the remote configuration.</summary>
[DebugCategory("Reset Game", 8)]
public sealed class ResetGameCheatOptions(Runtime runtime, IRemoteDataService remoteData) : ICheatOptions
{
    [DebugOption("Reset")]
    public void ResetGame()
    {
        // Not before the services have ended: they save on their way out.
        runtime.Quitting += runtime.Preferences.DeleteAll;
        runtime.Quit();
    }

    [DebugOption("Fetch Remote Config", 1)]
    public void FetchRemoteConfig() => runtime.Tasks.Run(remoteData.LoadData(TimeSpan.Zero), "Fetching the remote configuration");
}
