using Skyline.Configuration.Remote;

namespace Skyline.Tests.Configuration;

/// <summary>Fake remote values.</summary>
internal sealed class RemoteValues(string? transform = null) : IRemoteDataService
{
    public bool IsInitialized { get; init; } = true;

    public bool IsLoadingFinished { get; init; } = true;

    public int Reads { get; private set; }

    public string? GetData(string key)
    {
        Reads++;
        return key == "config_transform_GameConfig" ? transform : null;
    }

    public Task<DataLoadResult> LoadData(TimeSpan cacheExpiration) => throw new NotSupportedException();
}
