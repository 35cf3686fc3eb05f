/*
 * Copies the platform's active remote values into a dictionary that GetData reads. LoadData first
 * takes over the values that are already active, then waits up to five seconds for a fetch, which
 * CompleteFetch activates and copies. If the time runs out, the caller gets its result while
 * CompleteFetch goes on in the task pump and may still refresh the same dictionary. A fetch that
 * doesn't succeed leaves the values copied at the start in place.
 */
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.Json;
using Skyline.Metagame.Core.Timers;
using Skyline.Services.Reporting.Startup;
using Skyline.Utilities.Tasks;

namespace Skyline.Configuration.Remote;

/// <summary>Loads remote values once a start, within a time limit, and keeps them for the rest of the run.</summary>
public sealed class RemoteConfigDataService(
    IRemoteConfig remoteConfig, IAnalyticsAppStarter analyticsAppStarter, IDateTimeProvider dateTimeProvider, TaskPump tasks)
    : IRemoteDataService
{
    private const string LogPrefix = "Remote configuration: ";
    private static readonly TimeSpan FetchTimeout = TimeSpan.FromMilliseconds(5000);

    private readonly Dictionary<string, string> _remoteData = [];

    public bool IsInitialized => analyticsAppStarter.IsInitialized;

    public bool IsLoadingFinished { get; private set; }

    public string? GetData(string key) => _remoteData.GetValueOrDefault(key);

    public async Task<DataLoadResult> LoadData(TimeSpan cacheExpiration)
    {
        if (!IsInitialized)
        {
            // The flag means that an attempt has ended, not that values exist, so it is set on
            // this path too.
            IsLoadingFinished = true;
            Log.Info("Can't load remote data, service not initialized");
            return new DataLoadResult(false, "ServiceNotInitialized", TimeSpan.Zero);
        }

        // Done before the fetch, so that GetData can answer with the last activated values during
        // the wait and after a failure or timeout.
        CopyActiveValues();
        var started = dateTimeProvider.UtcNow;
        var isFetched = await Fetch(cacheExpiration);
        IsLoadingFinished = true;
        // True from Fetch says only that the fetch ended in time, since CompleteFetch swallows its
        // errors; success has to be read from the status.
        var failureReason = isFetched ? GetFailureReason() : "RequestTimeout";
        return new DataLoadResult(failureReason.Length == 0, failureReason, dateTimeProvider.UtcNow - started);
    }

    /// <summary>
    /// A throttled fetch gives "RequestThrottled", and a status of Pending gives "Pending".
    /// </summary>
    private string GetFailureReason() => remoteConfig.LastFetchStatus switch
    {
        RemoteFetchStatus.Success => "",
        RemoteFetchStatus.Failure => $"Request{remoteConfig.LastFetchFailure}",
        var status => $"{status}",
    };

    private async Task<bool> Fetch(TimeSpan cacheExpiration)
    {
        Log.Info($"{LogPrefix}fetching has started.");
        try
        {
            var fetch = remoteConfig.Fetch(cacheExpiration);
            try
            {
                await fetch.TimeoutAfter(FetchTimeout);
            }
            catch (TimeoutException) when (!fetch.IsCompleted)
            {
                // The filter admits only a timeout of the wait. A TimeoutException from a fetch
                // that has itself ended goes to the outer catch.
                Log.Error($"{LogPrefix}fetching took longer than {FetchTimeout.TotalMilliseconds} ms.");
                Log.Warning($"{LogPrefix}fetching goes on in the background.");
                // Handed to the pump instead of awaited, so LoadData can return now; late values
                // still get activated and copied.
                tasks.Run(CompleteFetch(fetch), $"{LogPrefix}late fetch");
                return false;
            }

            await CompleteFetch(fetch);
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"{LogPrefix}fetching failed", error);
            return false;
        }
    }

    private async Task CompleteFetch(Task fetch)
    {
        try
        {
            await fetch;
        }
        catch (OperationCanceledException)
        {
            Log.Error($"{LogPrefix}Fetch canceled.");
        }
        catch (Exception error)
        {
            Log.Error($"{LogPrefix}Fetch encountered an error. {error.Message}");
        }

        switch (remoteConfig.LastFetchStatus)
        {
            case RemoteFetchStatus.Success:
                // Has to come before CopyActiveValues, because fetched values show up in
                // ActiveValues only once activated.
                await remoteConfig.Activate();
                Log.Info($"Remote data loaded and ready (last fetch time {remoteConfig.LastFetchTime:u}).");
                CopyActiveValues();
                LogValues();
                break;
            // A failure of the kind Invalid matches no case and adds no log line here;
            // RemoteConfigFile logs it where it occurs.
            case RemoteFetchStatus.Failure when remoteConfig.LastFetchFailure == RemoteFetchFailure.Throttled:
                Log.Error($"{LogPrefix}Fetch throttled until {remoteConfig.ThrottledUntil:u}");
                break;
            case RemoteFetchStatus.Failure when remoteConfig.LastFetchFailure == RemoteFetchFailure.Error:
                Log.Error($"{LogPrefix}Fetch failed for unknown reason");
                break;
            case RemoteFetchStatus.Pending:
                Log.Error($"{LogPrefix}Latest Fetch call still pending.");
                break;
        }
    }

    private void CopyActiveValues()
    {
        // Clearing first drops keys that are no longer active and keeps Add from throwing on keys
        // that were copied earlier.
        _remoteData.Clear();
        foreach (var (key, value) in remoteConfig.ActiveValues)
        {
            _remoteData.Add(key, value);
        }
    }

    private void LogValues()
    {
        foreach (var (key, value) in _remoteData)
        {
            Log.Info($"Key: {key}, Value: {SecretMembers.Blank(value)}");
        }
    }
}
