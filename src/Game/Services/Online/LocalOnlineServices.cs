using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Online;

/// <summary>Stands in where there is nothing to connect to, and says so.</summary>
public sealed class LocalOnlineServices : IOnlineServices
{
    public bool IsOnline => false;

    public Task Connect()
    {
        DevLogs.Log("There are no online services: the game stays offline.");
        return Task.CompletedTask;
    }
}
