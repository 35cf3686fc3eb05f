namespace Skyline.Services.Reporting;

/// <summary>Reads the tokens of attribution events.</summary>
public interface IAttributionEventsConfiguration
{
    string AppToken { get; }

    string Watched10RewardedInFirstDayEventToken { get; }

    string ProductEventToken { get; }

    string ControlGroupEventToken { get; }

    string CameraManuallyRotatedToken { get; }

    string DebugTechFunnelEventToken { get; }
}
