using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Ads.Mediation;

/// <summary>Fallback for platforms without ads: it never initializes and no ad is ever ready.</summary>
public sealed class LocalMediationSdk : IMediationSdk
{
    public string Name => "Local";

    public bool IsInitialized => false;

    public void Initialize(string? sdkKey, bool isVerboseLogging, Action<bool> onInitialized)
    {
        DevLogs.Log("There is no advertising service: no advertisement will be ready.");
        onInitialized(false);
    }

    public void LimitDataUse()
    {
        // No data leaves this computer.
    }

    public void Load(AdKind kind, string adUnitId, IAdLoadListener listener) =>
        DevLogs.Log($"No {kind} advertisement is loaded: there is no service for it.");

    public bool IsReady(AdKind kind, string adUnitId) => false;

    public void Show(AdKind kind, string adUnitId, string placement, IAdShowListener listener) => listener.OnDisplayFailed(adUnitId);
}
