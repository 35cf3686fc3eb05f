using Skyline.App.Installers;
using Skyline.App.Migration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Features.Districts;
using Skyline.Services.Badges;
using Skyline.Services.Reporting;

namespace Skyline.Tests.Metagame.Features;

/// <summary>The subset of the game's bindings that the metagame needs.</summary>
internal static class FixtureBindings
{
    public static void BindMetagame(this Bindings bindings, Runtime runtime)
    {
        bindings.Bind<IVisualNotificationsService, VisualNotificationsService>();
        bindings.BindCharacterUpgrades();
        bindings.BindLocalServices(runtime);
        bindings.BindConfigurationViews();
        bindings.BindMetagameServices();
        bindings.BindProgressServices();
        bindings.Bind<IGameMigrateService, GameMigrateService>();
        bindings.Bind<ProgressionExperienceNotificationService>().AsInterfacesAndSelf();
        bindings.Bind<GameMetricController>().AsInterfacesAndSelf();
    }
}
