using Skyline.Engine.Composition;

namespace Skyline.Content.City;

/// <summary>Binds what happens in the city by itself.</summary>
public sealed class CityInstaller : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        bindings.Bind<RoamingInfo>().AsInterfaces();
        bindings.Bind<StreetCrates>().AsInterfaces();
        bindings.Bind<FreeRoaming>().AsInterfaces();
        bindings.Bind<StreetGangs>().AsInterfaces();
    }
}
