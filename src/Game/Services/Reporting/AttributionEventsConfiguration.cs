using Skyline.Configuration;

namespace Skyline.Services.Reporting;

/// <inheritdoc cref="IAttributionEventsConfiguration"/>
public sealed class AttributionEventsConfiguration(IConfigProviderService configProviderService) : IAttributionEventsConfiguration
{
    public string AppToken => Config.AppToken;

    public string Watched10RewardedInFirstDayEventToken => Config.Watched10RewardedInFirstDayEventToken;

    public string ProductEventToken => Config.ProductEventToken;

    public string ControlGroupEventToken => Config.ControlGroupEventToken;

    public string CameraManuallyRotatedToken => Config.CameraManuallyRotatedToken;

    public string DebugTechFunnelEventToken => Config.DebugTechFunnelEventToken;

    private AttributionEventsConfig Config => configProviderService.Get<AttributionEventsConfig>()!;
}
