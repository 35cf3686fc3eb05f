using Skyline.Engine.Tasks;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.App.Startup.States;

/// <summary>The start went wrong: the player hears of it and chooses how to go on.</summary>
public sealed class StartFailedState(
    GameStateMachine stateMachine, IStartFailureWindow window, IGameStateRecovery recovery, IGameHost host, TaskPump tasks)
    : AbstractGameState(stateMachine), IPayloadState<StartFailure>
{
    public void Enter(StartFailure failure)
    {
        var again = new StartFailureChoice("startup.failed.again", host.Restart);
        if (!failure.IsSavedGameAtFault)
        {
            window.Show("startup.failed", failure.Error, again);
            return;
        }

        var anew = GoOn("startup.failed.new", recovery.SetAside);
        if (recovery.HasLastGoodCopy)
        {
            window.Show("startup.failed.saved.copy", failure.Error, GoOn("startup.failed.restore", () => recovery.RestoreLastGoodCopy()), anew, again);
        }
        else
        {
            window.Show("startup.failed.saved", failure.Error, anew, again);
        }
    }

    public void Exit()
    {
    }

    /// <summary>Mends the saved game and takes up the start where it broke off.</summary>
    private StartFailureChoice GoOn(string phraseKey, Action mend) => new(phraseKey, () => Run(tasks, () =>
    {
        mend();
        StateMachine.Enter<GameInitializeState>();
        return Task.CompletedTask;
    }));
}
