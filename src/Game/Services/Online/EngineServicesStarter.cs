using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Online;

/// <inheritdoc cref="IEngineServicesStarter"/>
public sealed class EngineServicesStarter(IOnlineServices onlineServices) : IEngineServicesStarter
{
    public async Task Initialize()
    {
        try
        {
            await onlineServices.Connect();
        }
        catch (Exception error)
        {
            DevLogs.LogException(error);
        }
    }
}
