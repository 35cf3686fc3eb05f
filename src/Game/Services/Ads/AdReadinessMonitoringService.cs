/*
 * Polls the ad service and asks it to load the kinds of ad that are not ready. Initialize starts
 * the coroutine, which checks at once and then after each interval until Dispose stops it. No
 * result is awaited: the next round simply looks at readiness again.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Metagame.Core.Configuration.Advertising;
using Skyline.Services.Device;
using Skyline.Utilities;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Ads;

/// <summary>Keeps one ad of each kind loaded while the ad service and the network are available.</summary>
public sealed class AdReadinessMonitoringService(IAdsService adsService, IAdConfiguration adConfiguration, INetwork network)
    : INeedInitialize, IDisposable
{
    private readonly CoroutineContainer _routine = new();

    public void Initialize()
    {
        // Read only here, so switching the setting on later starts nothing by itself.
        if (adConfiguration.IsAdReadinessMonitoringEnabled)
        {
            _routine.Start(Monitor());
        }
    }

    public void Dispose() => _routine.Stop();

    private IEnumerator Monitor()
    {
        while (true)
        {
            if (adsService.IsInitialized && network.IsReachable)
            {
                LoadWhatLacks();
            }

            // Also reached when the check was skipped; the interval is read anew each round, so a
            // changed setting counts from the next wait.
            yield return Wait.RealSeconds(adConfiguration.CheckAdLoadedIntervalSeconds);
        }
    }

    private void LoadWhatLacks()
    {
        if (!adsService.IsInterstitialReady)
        {
            DevLogs.Log("[AdReadinessMonitoringService] Start loading Interstitial Ad.");
            adsService.LoadInterstitial();
        }

        if (!adsService.IsRewardedReady)
        {
            DevLogs.Log("[AdReadinessMonitoringService] Start loading Rewarded Ad.");
            adsService.LoadRewarded();
        }
    }
}
