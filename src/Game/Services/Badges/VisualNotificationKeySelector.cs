namespace Skyline.Services.Badges;

/// <summary>A badge key in a badge view's list.</summary>
public sealed record VisualNotificationKeySelector(string Value);
