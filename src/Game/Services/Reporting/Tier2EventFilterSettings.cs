using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Services.Reporting;

/// <summary>Events that are not sent from some countries.</summary>
public class Tier2EventFilterSettings
{
    /// <summary>Codes of two letters, in any case.</summary>
    public IReadOnlyList<string> ExcludeCountries { get; init; } = [];

    public IReadOnlyList<AnalyticEventId> ExcludedAnalyticEvents { get; init; } = [];

    public bool HasCountry(string country) => ExcludeCountries.Contains(country, StringComparer.OrdinalIgnoreCase);

    public bool HasEvent(string eventName) => ExcludedAnalyticEvents.Any(excluded => excluded.ToString() == eventName);
}
