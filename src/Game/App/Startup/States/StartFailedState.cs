using Skyline.Engine.Tasks;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.App.Startup.States;

/// <summary>The start went wrong: the player hears of it and chooses how to go on.</summary>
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

        // The first choice stands out: it must not be the one that gives up a game.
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

    /// <summary>Mends the saved game before the game starts anew: services that have started with the faulty one go with it.</summary>
    private StartFailureChoice MendFirst(string phraseKey, Action mend) => new(phraseKey, () => Run(tasks, () =>
    {
        mend();
        host.Restart();
        return Task.CompletedTask;
    }));
}
