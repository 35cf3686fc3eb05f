using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Services.Reporting;

/// <summary>Fallback attribution SDK that only logs.</summary>
public sealed class LocalAttributionSdk : IAttributionSdk
{
    private readonly Dictionary<string, string> _sessionParameters = [];

    /// <summary>No service knows this device.</summary>
    public string DeviceId => "";

    public void Start(AttributionOptions options) => Log.Info("Attribution events go to this log.");

    public void AddSessionCallbackParameter(string name, string value) => _sessionParameters[name] = value;

    public void TrackEvent(string eventToken, IReadOnlyDictionary<string, string> parameters) => Log.Info(
        $"Attribution event {eventToken} {string.Join(", ", parameters.Concat(_sessionParameters).Select(p => $"{p.Key} = {p.Value}"))}");

    public void TrackAdRevenue(AdRevenue revenue) => Log.Info($"Attribution: {revenue with { Unit = "…" }}");
}
