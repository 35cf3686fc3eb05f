/*
 * Reports itself initialized and loaded from the start, so GameConfigModifier passes its readiness
 * checks without a prior LoadData, which here succeeds at once.
 */
namespace Skyline.Configuration.Remote;

/// <summary>Null implementation for builds without remote values.</summary>
public sealed class MockRemoteDataService : IRemoteDataService
{
    public bool IsInitialized => true;

    public bool IsLoadingFinished => true;

    public string GetData(string key) => "";

    public Task<DataLoadResult> LoadData(TimeSpan cacheExpiration) => Task.FromResult(new DataLoadResult(true, "", TimeSpan.Zero));
}
