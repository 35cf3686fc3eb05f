namespace Skyline.App.Reporting;

/// <summary>A parameter of an event; its value is a double, a long or a text.</summary>
public readonly record struct AnalyticsParameter(string Name, object Value);
