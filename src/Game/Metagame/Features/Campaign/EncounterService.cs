/*
 * Counts encounters as they begin and end, and pays their reward. EncounterProgress changes the
 * state without saving, so both methods here save it themselves.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Metagame.Features.Campaign;

/// <inheritdoc cref="IEncounterService"/>
public sealed class EncounterService(
    IGameStateStorage gameStateStorage,
    IContentModel contentModel,
    IEncounterProgressProvider encounterProgressProvider,
    ICharacterUnlockPartsApplier characterUnlockPartsApplier) : IEncounterService
{
    public int CurrentEncounterActivationId => encounterProgressProvider.Get().ActivationId;

    public void ActivateEncounter()
    {
        encounterProgressProvider.Get().ActivateEncounter();
        // Relies on the storage returning the same state object that was just changed; a fresh
        // copy would lose the count.
        gameStateStorage.Save(gameStateStorage.Get());
    }

    public void CompleteEncounter(bool hasCompleteScreen, IEnumerable<IContent> reward)
    {
        var game = new Game(gameStateStorage.Get());
        encounterProgressProvider.Get().CompleteEncounter();
        contentModel.ApplyContent(game, reward);
        // One save covers both the completed count and the reward. Unlock parts follow after it.
        gameStateStorage.Save(game.State);

        if (hasCompleteScreen)
        {
            characterUnlockPartsApplier.ApplyUnlockParts();
        }
    }
}
