using Skyline.Engine.Core.Injection;
using Skyline.World.Crowd;
using Skyline.World.Streaming;
using Skyline.World.Streaming.Objects;
using Skyline.World.Streaming.Objects.Configs;

namespace Skyline.App.Installers;

/// <summary>Binds the grid that streams cars and pedestrians around the player, and the pedestrians themselves.</summary>
public static class StreamingBindings
{
    public static void BindStreaming(this Bindings bindings)
    {
        bindings.Bind<SceneGridConfiguration>().AsInterfacesAndSelf();
        bindings.Bind<DynamicObjectsConfiguration>().AsInterfacesAndSelf();
        bindings.Bind<SceneGridService>().AsInterfacesAndSelf();
        bindings.Bind<DynamicObjectsService>().AsInterfacesAndSelf();
        bindings.Bind<DynamicObjectsCheatService>().AsInterfacesAndSelf();
    }

    public static void BindCityCrowdService(this Bindings bindings, ConfigData configData)
    {
        bindings.BindInstance(configData.CityCrowdConfiguration).AsSelf();
        bindings.Bind<CityCrowdUnitFactory>().AsInterfacesAndSelf();
        bindings.Bind<CityCrowdPool>().AsInterfacesAndSelf();
        bindings.Bind<CityCrowdWaypointRepository>().AsSelf();
        bindings.Bind<CityCrowdService>().AsInterfacesAndSelf();
    }
}
