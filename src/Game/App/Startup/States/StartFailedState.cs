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

        var anew = MendFirst("startup.failed.new", recovery.SetAside);
        if (recovery.HasLastGoodCopy)
        {
            window.Show("startup.failed.saved.copy", failure.Error, MendFirst("startup.failed.restore", () => recovery.RestoreLastGoodCopy()), anew, again);
        }
        else
        {
            window.Show("startup.failed.saved", failure.Error, anew, again);
        }
    }

    public void Exit()
    {
    }

    /// <summary>Mends the saved game before the game starts anew: services that have started with the faulty one go with it.</summary>
    private StartFailureChoice MendFirst(string phraseKey, Action mend) => new(phraseKey, () => Run(tasks, () =>
    {
        mend();
        host.Restart();
        return Task.CompletedTask;
    }));
}
