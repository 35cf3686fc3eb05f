namespace Skyline.Services.Reporting;

/// <summary>The tokens under which the attribution service knows the game and its events.</summary>
public sealed class AttributionEventsConfig
{
    public string AppToken { get; init; } = "";

    public string Watched10RewardedInFirstDayEventToken { get; init; } = "";

    public string ProductEventToken { get; init; } = "";

    public string ControlGroupEventToken { get; init; } = "";

    /// <summary>Nothing reads it.</summary>
    public string CameraManuallyRotatedToken { get; init; } = "";

    public string DebugTechFunnelEventToken { get; init; } = "";
}
