/*
 * Moves the loading bar to 0.3 and goes straight on to ServicesInitializeState.
 */
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;

namespace Skyline.App.Startup.States;

/// <summary>First startup state: shows the loading screen.</summary>
public sealed class BootstrapState(GameStateMachine stateMachine, IWindowProvider windowProvider)
    : AbstractGameState(stateMachine), IState
{
    public void Enter()
    {
        TechFunnelLogger.WriteEvent("BootstrapState.Enter");
        windowProvider.ShowProgress(0.3f);
        // Keep this last: the machine calls Exit on this state within the call, before the next is
        // created.
        StateMachine.Enter<ServicesInitializeState>();
    }

    public void Exit() => TechFunnelLogger.WriteEvent("BootstrapState.Exit");
}
