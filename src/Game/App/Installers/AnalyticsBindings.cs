/*
 * Registers the analytics monitors, listeners and controllers in one call, which GlobalInstaller
 * makes after chases and before its controllers, and that fixes their place in the initialization
 * and tick order. LevelRunReader is bound as itself, so consumers ask for the class.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Services.Reporting.FrameRates;
using Skyline.Services.Reporting.Gameplay;

namespace Skyline.App.Installers;

/// <summary>Binds what turns play into analytics events.</summary>
public static class AnalyticsBindings
{
    public static void BindGameplayAnalytics(this Bindings bindings)
    {
        bindings.Bind<PerformanceTrackingMonitor>().AsInterfaces();
        bindings.Bind<LevelRunReader>().AsSelf();
        bindings.Bind<LevelAnalyticService>().AsInterfaces();
        bindings.Bind<UiInputAnalyticService>().AsInterfaces();
        bindings.Bind<UnitSkillsUsageListener>().AsInterfaces();
        bindings.Bind<CampaignMissionAnalyticController>().AsInterfaces();
        bindings.Bind<EncounterMissionAnalyticController>().AsInterfaces();
        bindings.Bind<InteractableSideMissionAnalyticController>().AsInterfaces();
    }
}
