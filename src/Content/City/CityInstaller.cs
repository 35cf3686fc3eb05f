/*
 * Binds the city's systems through AsInterfaces, which offers FreeRoaming, for one, as the
 * IInitialize, ITick and IDisposable that it implements.
 */
using Skyline.Engine.Core.Injection;

namespace Skyline.Content.City;

/// <summary>Binds the city's ambient systems.</summary>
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
