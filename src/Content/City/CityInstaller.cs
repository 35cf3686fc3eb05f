using Skyline.Content.City.Planning;
using Skyline.Engine.Composition;

namespace Skyline.Content.City;

/// <summary>Binds the city and what happens in it by itself.</summary>
public sealed class CityInstaller(Lazy<CityPlan> plan) : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        bindings.BindInstance(plan).AsSelf();
        bindings.Bind<CitySpawnPoints>().AsInterfaces();
        bindings.Bind<RoamingInfo>().AsInterfaces();
        bindings.Bind<FreeRoaming>().AsInterfaces();
    }
}
