namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Which buttons are reported to analytics.</summary>
public sealed class UiInputAnalyticConfig
{
    public bool IsEnabled { get; set; }

    /// <summary>An empty list reports every button.</summary>
    public required List<string> ButtonNames { get; set; }
}
