namespace Skyline.Services.Reporting;

/// <summary>The platform's attribution service, which learns where players come from.</summary>
public interface IAttributionSdk
{
    /// <summary>Known once the service runs; empty before.</summary>
    string DeviceId { get; }

    void Start(AttributionOptions options);

    /// <summary>Goes with every later event of this run.</summary>
    void AddSessionCallbackParameter(string name, string value);

    void TrackEvent(string eventToken, IReadOnlyDictionary<string, string> parameters);

    void TrackAdRevenue(AdRevenue revenue);
}
