using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Online;

/// <summary>Fallback for platforms without online services.</summary>
public sealed class LocalOnlineServices : IOnlineServices
{
    public Task Connect()
    {
        DevLogs.Log("There are no online services: the game stays offline.");
        return Task.CompletedTask;
    }
}
