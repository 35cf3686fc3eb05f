/*
 * Writes the first funnel events and enters BootstrapState, which sets off the chain where each
 * state enters the next through the shared state machine.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Services.Reporting;

namespace Skyline.App.Startup.States;

/// <summary>Begins the game once all its services are bound.</summary>
public sealed class Game(GameStateMachine stateMachine) : IInitialize
{
    public GameStateMachine StateMachine { get; } = stateMachine;

    public void Initialize()
    {
        TechFunnelLogger.WriteEventOnes("AfterSceneLoad");
        TechFunnelLogger.WriteEvent("Game.Initialize");
        StateMachine.Enter<BootstrapState>();
    }
}
