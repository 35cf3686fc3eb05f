using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.App.Startup.States;

/// <summary>Startup failed: shows the error and lets the player choose how to continue.</summary>
public sealed class StartFailedState(
    GameStateMachine stateMachine, IStartFailureWindow window, IGameStateStorage storage, IGameStateRecovery recovery, IGameHost host,
    TaskPump tasks)
    : AbstractGameState(stateMachine), IPayloadState<StartFailure>
{
    public void Enter(StartFailure failure)
    {
        var again = new StartFailureChoice("startup.failed.again", host.Restart);
        var restore = MendFirst("startup.failed.restore", () => recovery.RestoreLastGoodCopy());
        var anew = MendFirst("startup.failed.new", recovery.SetAside);

        // The first choice is highlighted, so it must not be the one that discards the saved game.
        (string Phrase, StartFailureChoice[] Choices) offer = (failure.Blame, recovery.HasLastGoodCopy) switch
        {
            _ when failure.Blame == SavedGameBlame.None || !storage.IsStateExists => ("startup.failed", [again]),
            (SavedGameBlame.Possible, true) => ("startup.failed", [again, restore, anew]),
            (SavedGameBlame.Possible, false) => ("startup.failed", [again, anew]),
            (_, true) => ("startup.failed.saved.copy", [restore, anew, again]),
            (_, false) => ("startup.failed.saved", [again, anew]),
        };
        window.Show(offer.Phrase, failure.Error, offer.Choices);
    }

    public void Exit()
    {
    }

    /// <summary>Repairs the saved game and restarts, because running services may hold the faulty state.</summary>
    private StartFailureChoice MendFirst(string phraseKey, Action mend) => new(phraseKey, () => Run(tasks, () =>
    {
        mend();
        host.Restart();
        return Task.CompletedTask;
    }));
}
