namespace Skyline.Configuration.Remote;

/// <summary>Holds the strings from the remote configuration service, by key.</summary>
public interface IRemoteDataService
{
    bool IsInitialized { get; }

    /// <summary>Whether a load has finished, successfully or not.</summary>
    bool IsLoadingFinished { get; }

    string? GetData(string key);

    /// <summary>Loads new values unless the last ones are younger than this; never fails.</summary>
    Task<DataLoadResult> LoadData(TimeSpan cacheExpiration);
}
