/*
 * Settles the player tag, initializes the services bound as INeedInitialize, grants missing
 * district rewards and enters LoadLevelState, all within Enter.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Services.Device;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;

namespace Skyline.App.Startup.States;

/// <summary>Starts every service that needs the saved game.</summary>
public sealed class PreloadedState(
    GameStateMachine stateMachine, Container container, IWindowProvider windowProvider, IPlayerTagsService playerTagsService,
    INetwork network, IDistrictProgressionService districtProgressionService)
    : AbstractGameState(stateMachine), IState
{
    private const string SuspectTag = "Suspect";

    public void Enter()
    {
        TechFunnelLogger.WriteEvent("PreloadedState.Enter");
        // The tag is written only if it doesn't exist yet, so a later start with another network
        // state doesn't change it.
        if (!playerTagsService.IsTagExist(SuspectTag))
        {
            playerTagsService.SetTagActive(SuspectTag, !network.IsReachable);
        }

        // An exception in one service stops the loop, and LoadLevelState isn't entered.
        foreach (var service in container.ResolveAll<INeedInitialize>())
        {
            service.Initialize();
        }

        districtProgressionService.GrantMissingRewards();

        StateMachine.Enter<LoadLevelState>();
    }

    public void Exit()
    {
        TechFunnelLogger.WriteEvent("PreloadedState.Exit");
        // Shown on leaving, before LoadLevelState starts and later moves the bar to 0.9.
        windowProvider.ShowProgress(0.7f);
    }
}
