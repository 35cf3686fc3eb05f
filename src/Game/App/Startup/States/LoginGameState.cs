/*
 * Enter runs Login as a watched task, which works off the actions queued for login and then
 * announces it. Login enters no further state, so the startup chain ends here.
 */
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Guidance.Actions;
using Skyline.Missions.Flow;

namespace Skyline.App.Startup.States;

/// <summary>Runs the actions deferred until login and fires the login signal.</summary>
public sealed class LoginGameState(
    GameStateMachine stateMachine, ITriggerableActionsQueueController triggerableActions, SignalBus signalBus, TaskPump tasks)
    : AbstractGameState(stateMachine), IState
{
    public void Enter() => Run(tasks, Login);

    public void Exit()
    {
    }

    private async Task Login()
    {
        await triggerableActions.Trigger(TriggerableActionTriggerType.Login);
        // Comes after the await, so an action that throws keeps the signal from being fired.
        signalBus.Fire(new LoginCompleteSignal());
    }
}
