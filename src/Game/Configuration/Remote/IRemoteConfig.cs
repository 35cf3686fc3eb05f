namespace Skyline.Configuration.Remote;

/// <summary>The platform's remote configuration: fetched values take effect once activated.</summary>
public interface IRemoteConfig
{
    IReadOnlyDictionary<string, string> ActiveValues { get; }

    RemoteFetchStatus LastFetchStatus { get; }

    RemoteFetchFailure LastFetchFailure { get; }

    DateTime LastFetchTime { get; }

    DateTime ThrottledUntil { get; }

    Task Fetch(TimeSpan cacheExpiration);

    Task Activate();
}
