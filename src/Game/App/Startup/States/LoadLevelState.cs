/*
 * Enter hands LoadScene to Run, so loading goes on as a watched task and an exception in it leads
 * to StartFailedState. After the scene is loaded, the bar moves to 0.9 and LoginGameState follows.
 */
using Skyline.Engine.Core.Tasks;
using Skyline.Services.Reporting;
using Skyline.Services.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.App.Startup.States;

/// <summary>Loads the scene of the mission that the player is at.</summary>
public sealed class LoadLevelState(
    GameStateMachine stateMachine, SceneLoader sceneLoader, ISceneService sceneService, IWindowProvider windowProvider, TaskPump tasks)
    : AbstractGameState(stateMachine), IState
{
    public void Enter() => Run(tasks, LoadScene);

    public void Exit() => TechFunnelLogger.WriteEvent("LoadLevelState.Exit");

    private async Task LoadScene()
    {
        TechFunnelLogger.WriteEvent("LoadLevelState.Enter");
        // Awaited, so that login can't begin before the scene is there.
        await sceneLoader.Load(sceneService.CurrentMissionSceneId, reloadCurrentScene: false);
        windowProvider.ShowProgress(0.9f);
        StateMachine.Enter<LoginGameState>();
    }
}
