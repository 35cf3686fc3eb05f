using System.Globalization;
using Skyline.Engine.Running;

namespace Skyline.Services.Reporting;

/// <summary>The door to the attribution service. What is sent before it was started is dropped.</summary>
public static class AttributionAnalytics
{
    private static Started? _started;

    public static bool IsInitialized => Current is not null;

    private static Started? Current => _started is { } started && Runtime.IsRunning && started.Game == Runtime.Current ? started : null;

    /// <summary>Starts the service; a second call does nothing.</summary>
    public static void Initialize(AttributionEventsConfig config, IAttributionSdk sdk)
    {
        if (IsInitialized)
        {
            return;
        }

        _started = new Started(Runtime.Current, config, sdk);
        sdk.Start(config.AppToken);
    }

    public static void TrackEvent(string eventToken, IReadOnlyDictionary<string, object?>? args = null) => Current?.Sdk.TrackEvent(
        eventToken, args?.ToDictionary(arg => arg.Key, arg => string.Format(CultureInfo.InvariantCulture, "{0}", arg.Value)) ?? []);

    public static void TrackProductEvent(IReadOnlyDictionary<string, object?> args) =>
        TrackEvent(Current?.Config.ProductEventToken ?? "", args);

    public static void TrackDebugTechFunnelEvent(IReadOnlyDictionary<string, object?> args) =>
        TrackEvent(Current?.Config.DebugTechFunnelEventToken ?? "", args);

    private sealed record Started(Runtime Game, AttributionEventsConfig Config, IAttributionSdk Sdk);
}
