using System.Globalization;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Services.Reporting;

/// <summary>Entry point to the attribution service. Events sent before initialization are dropped.</summary>
public static class AttributionAnalytics
{
    private static Started? _started;

    public static bool IsInitialized => Current is not null;

    private static Started? Current => _started is { } started && Runtime.IsRunning && started.Game == Runtime.Current ? started : null;

    /// <summary>Starts the service; a second call does nothing.</summary>
    public static void Initialize(AttributionEventsConfig config, IAttributionSdk sdk, ICrashReporter crashReporter)
    {
        if (IsInitialized)
        {
            return;
        }

        _started = new Started(Runtime.Current, config, sdk, crashReporter);
        sdk.Start(new AttributionOptions(config.AppToken)
        {
            IsProduction = true,
            LogLevel = LogLevel.Error,
            SendsInBackground = true,
            BuffersEvents = false,
            ReadsAdvertisingIds = true,
            SessionStarted = static deviceId =>
            {
                Log.Info("The attribution service has started to track a session.");
                SetCrashReporterUserId(deviceId);
            },
            SessionFailed = static (message, deviceId) =>
            {
                Log.Info($"The attribution service has failed to track a session. Message: {message}");
                SetCrashReporterUserId(deviceId);
            },
        });
        SetCrashReporterUserId(sdk.DeviceId);
    }

    /// <summary>Lets crashes be found by the id under which the attribution service knows the device; an empty one is ignored.</summary>
    public static void SetCrashReporterUserId(string? userId)
    {
        if (!string.IsNullOrEmpty(userId) && Current?.CrashReporter is { } crashReporter)
        {
            Log.Info("The crash reporter's user is being set.");
            crashReporter.SetUser(userId, email: "", name: "");
            Log.Info($"The crash reporter's user is {crashReporter.UserId}.");
        }
    }

    public static void TrackEvent(string eventToken, IReadOnlyDictionary<string, object?>? args = null) => Current?.Sdk.TrackEvent(
        eventToken, args?.ToDictionary(arg => arg.Key, arg => string.Format(CultureInfo.InvariantCulture, "{0}", arg.Value)) ?? []);

    public static void TrackProductEvent(IReadOnlyDictionary<string, object?> args) =>
        TrackEvent(Current?.Config.ProductEventToken ?? "", args);

    public static void TrackDebugTechFunnelEvent(IReadOnlyDictionary<string, object?> args) =>
        TrackEvent(Current?.Config.DebugTechFunnelEventToken ?? "", args);

    private sealed record Started(Runtime Game, AttributionEventsConfig Config, IAttributionSdk Sdk, ICrashReporter CrashReporter);
}
