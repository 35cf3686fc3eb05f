namespace Skyline.App.Configuration.Remote;

/// <summary>Holds the texts that the remote configuration service sent, by key.</summary>
public interface IRemoteDataService
{
    bool IsInitialized { get; }

    /// <summary>Whether a load has ended, well or not.</summary>
    bool IsLoadingFinished { get; }

    string? GetData(string key);

    /// <summary>Loads new values unless the last ones are younger than this; never fails.</summary>
    Task<DataLoadResult> LoadData(TimeSpan cacheExpiration);
}
