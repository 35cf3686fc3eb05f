/*
 * Registers the host, the failure window, the states factory, the state machine and the Game, in
 * that order. Host and window are existing objects from the constructor. The funnel events enclose
 * the bindings, so an exception between them leaves Begin without End.
 */
using Skyline.App.Startup;
using Skyline.App.Startup.States;
using Skyline.Engine.Core.Injection;
using Skyline.Services.Reporting;

namespace Skyline.App.Installers;

/// <summary>Binds the startup state machine. Installed last, so that all services exist when it starts.</summary>
public sealed class EntryPointInstaller(IGameHost host, IStartFailureWindow failureWindow) : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        TechFunnelLogger.WriteEvent("EntryPointInstaller.Begin");
        bindings.BindInstance(host).AsSelf();
        bindings.BindInstance(failureWindow).AsSelf();
        bindings.Bind<IGameStatesFactory, GameStatesFactory>();
        bindings.Bind<GameStateMachine>().AsInterfacesAndSelf();
        bindings.Bind<Game>().AsInterfacesAndSelf();
        TechFunnelLogger.WriteEvent("EntryPointInstaller.End");
    }
}
