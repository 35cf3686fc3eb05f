using Skyline.Services.Ads;
using Skyline.Services.Reporting;

namespace Skyline.Services;

/// <inheritdoc cref="INativeServicesInitializer"/>
public sealed class NativeServicesInitializer(IAdsService adsService) : INativeServicesInitializer
{
    public void InitializeServices()
    {
        TechFunnelLogger.WriteEventOnes("InitializeAdService.Begin");
        adsService.Initialize();
        TechFunnelLogger.WriteEventOnes("InitializeAdService.End");
    }
}
