/*
 * Requests loads for a main unit and its fallback and picks the one to show, the main one if both
 * are ready. As the SDK's load listener it hears the results: a failure schedules another attempt
 * for the same unit, and both outcomes go to analytics if that is enabled. The ids and the
 * permission to load are asked for again at each use, so changed settings count without a new
 * instance.
 */
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Services.Reporting;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Ads.Mediation;

/// <summary>Keeps the ad units of one kind loaded.</summary>
/// <param name="ids">The main unit and its fallback, as they are configured now.</param>
/// <param name="mayLoad">Whether this kind is wanted yet.</param>
internal sealed class AdUnits(
    AdKind kind, IMediationSdk sdk, IGameFeaturesConfiguration features, Func<(string? Main, string? Fallback)> ids, Func<bool> mayLoad)
    : IAdLoadListener, IDisposable
{
    private const float SecondsUntilReload = 3f;

    private readonly CoroutineContainer _reload = new();

    public AdKind Kind => kind;

    /// <summary>The unit that would be shown now.</summary>
    public string? Ready => ids() is var (main, fallback) && IsReady(main) ? main : IsReady(fallback) ? fallback : null;

    public void Load()
    {
        var (main, fallback) = ids();
        Load(fallback);
        Load(main);
    }

    public void Load(string? adUnitId)
    {
        // An empty id stands for a unit that is not configured. The delayed reload passes these
        // checks too, so it may end without a request.
        if (!string.IsNullOrEmpty(adUnitId) && mayLoad() && !IsReady(adUnitId))
        {
            sdk.Load(kind, adUnitId, this);
        }
    }

    public void OnLoaded(string adUnitId, AdInfo adInfo) => Report(() => Analytics.AdLoaded(adUnitId, adInfo));

    public void OnLoadFailed(string adUnitId, ErrorInfo errorInfo)
    {
        Report(() => Analytics.AdLoadFailed(adUnitId, errorInfo));
        _reload.Start(CoroutineExtention.WaitAndStart(SecondsUntilReload, () => Load(adUnitId)));
    }

    public void Dispose() => _reload.Stop();

    private bool IsReady(string? adUnitId) => !string.IsNullOrEmpty(adUnitId) && sdk.IsReady(kind, adUnitId);

    private void Report(Action send)
    {
        // Errors in analytics are logged and go no further, so OnLoadFailed still schedules its
        // reload.
        try
        {
            if (features.IsAdLoadingAnalyticsEnabled)
            {
                send();
            }
        }
        catch (Exception error)
        {
            DevLogs.LogException(error);
        }
    }
}
