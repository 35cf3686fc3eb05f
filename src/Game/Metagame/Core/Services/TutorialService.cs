/*
 * Records completed tutorial sequences and events in the saved game and adds neither a second
 * time. A new event also fires TutorialForceUpdateSignal, while completing a sequence fires
 * nothing.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Core.Services;

/// <inheritdoc cref="ITutorialService"/>
public sealed class TutorialService(IGameStateStorage gameStateStorage, ISignalObserver signalObserver) : ITutorialService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ISignalObserver _signalObserver = AssertUtils.Required(signalObserver);

    public IReadOnlyList<string> GetCompletedSequences() => _gameStateStorage.Get().TutorialProgress.CompletedSequences;

    public void CompleteSequence(string sequenceName)
    {
        AssertUtils.NotEmpty(sequenceName, nameof(sequenceName));

        var gameState = _gameStateStorage.Get();
        var completed = gameState.TutorialProgress.CompletedSequences;
        if (!completed.Contains(sequenceName))
        {
            completed.Add(sequenceName);
        }

        // Saves even when the sequence was already in the list.
        _gameStateStorage.Save(gameState);
    }

    public bool HasEvent(TutorialEventId tutorialEventId) =>
        _gameStateStorage.Get().TutorialProgress.CompletedEvents.Contains(tutorialEventId);

    public void AddEvent(TutorialEventId tutorialEventId)
    {
        // A known event ends here, so repeating it neither fires the signal nor saves the game.
        if (HasEvent(tutorialEventId))
        {
            return;
        }

        var gameState = _gameStateStorage.Get();
        // The event joins the loaded state before the signal is fired, and the save follows last.
        gameState.TutorialProgress.CompletedEvents.Add(tutorialEventId);
        _signalObserver.Fire(new TutorialForceUpdateSignal());
        _gameStateStorage.Save(gameState);
    }
}
