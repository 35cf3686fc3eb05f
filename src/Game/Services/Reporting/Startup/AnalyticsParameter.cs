namespace Skyline.Services.Reporting.Startup;

/// <summary>An event parameter; the value is a double, a long or a string.</summary>
public readonly record struct AnalyticsParameter(string Name, object Value);
