using Skyline.Configuration;
using Skyline.Storage;

namespace Skyline.Services.Reporting;

/// <inheritdoc cref="IProductEventFilter"/>
public sealed class ProductEventFilter(
    IConfigProviderService configProviderService, IDeviceSettingsProvider deviceSettingsProvider, IUserSampleProvider userSampleProvider)
    : IProductEventFilter
{
    private readonly ProductEventFilterConfig _config = configProviderService.Get<ProductEventFilterConfig>()!;

    public bool IsExcluded(string eventName)
    {
        var country = deviceSettingsProvider.GetDeviceLocaleCountryCode();
        var (tier2, tier3) = (_config.Tier2, _config.Tier3);
        return (tier2.HasEvent(eventName) && tier2.HasCountry(country))
            || (tier3.HasEvent(eventName) && (tier3.HasCountry(country) || tier3.ExcludeUserSamples.Contains(userSampleProvider.Get())));
    }
}
