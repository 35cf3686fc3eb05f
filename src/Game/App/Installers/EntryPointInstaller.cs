using Skyline.App.Startup;
using Skyline.App.Startup.States;
using Skyline.Engine.Composition;
using Skyline.Services.Reporting;

namespace Skyline.App.Installers;

/// <summary>
/// Binds what leads the game from its boot to the player's login. It comes last: all else is there when the start begins.
/// </summary>
public sealed class EntryPointInstaller(IGameHost host, IStartFailureWindow failureWindow) : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        TechFunnelLogger.WriteEvent("EntryPointInstaller.Begin");
        bindings.BindInstance(host).AsSelf();
        bindings.BindInstance(failureWindow).AsSelf();
        bindings.Bind<IGameStatesFactory, GameStatesFactory>();
        bindings.Bind<GameStateMachine>().AsSelf();
        bindings.Bind<Game>().AsInterfacesAndSelf();
        TechFunnelLogger.WriteEvent("EntryPointInstaller.End");
    }
}
