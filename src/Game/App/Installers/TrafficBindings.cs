using Skyline.Engine.Core.Injection;
using Skyline.World.Cars;
using Skyline.World.Roads;
using Skyline.World.TrafficLights;

namespace Skyline.App.Installers;

/// <summary>Binds the roads, the cars and the traffic lights.</summary>
public static class TrafficBindings
{
    public static void BindTraffic(this Bindings bindings, ConfigData configData)
    {
        bindings.BindInstance(configData.CarTrafficConfigurations).AsInterfaces();
        bindings.Bind<CarFactory>().AsInterfacesAndSelf();
        bindings.Bind<CarPool>().AsInterfacesAndSelf();
        bindings.Bind<TrafficLightService>().AsInterfacesAndSelf();
        bindings.Bind<RoadsSystemService>().AsInterfacesAndSelf();
        bindings.Bind<MissionCarsRepository>().AsInterfacesAndSelf();
        bindings.Bind<CarTrafficService>().AsInterfacesAndSelf();
    }
}
