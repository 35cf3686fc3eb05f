using Skyline.Engine.Core.Injection;
using Skyline.Missions.Phases.Creation;
using Skyline.Missions.Phases.Waves;
using Skyline.World.Districts;
using Skyline.World.FreePlay;
using Skyline.World.Lifecycle;
using Skyline.World.Registry;
using Skyline.World.Repositioning;

namespace Skyline.App.Installers;

/// <summary>Binds the phase engine and the world that missions are played in.</summary>
public static class PhaseBindings
{
    public static void BindPhases(this Bindings bindings)
    {
        bindings.Bind<PhaseFactory>().AsInterfacesAndSelf();
        bindings.Bind<WaveServices>().AsSelf();
        bindings.Bind<GameObjectRegistry>().AsInterfacesAndSelf();
        bindings.Bind<IPlayerRepositioningService, PlayerRepositioningService>();
    }

    public static void BindDistricts(this Bindings bindings)
    {
        bindings.Bind<IDistrictVolumesStorage, DistrictVolumesStorage>();
        bindings.Bind<IDistrictLockersStorage, DistrictLockersStorage>();
        bindings.Bind<DistrictManager>().AsInterfaces();
    }

    public static void BindEnvironment(this Bindings bindings)
    {
        bindings.Bind<IEnvironmentCleanupService, EnvironmentCleanupService>();
        bindings.Bind<EnvironmentController>().AsInterfaces();
        bindings.Bind<IFreePlayStatusConfiguration, FreePlayStatusConfiguration>().PerRequest();
        bindings.Bind<FreePlayStatusProvider>().AsInterfacesAndSelf();
    }
}
