/*
 * Wraps the saved encounter counts in a new EncounterProgress on each call; changes made through
 * it still need a save.
 */
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Campaign;

/// <inheritdoc cref="IEncounterProgressProvider"/>
public sealed class EncounterProgressProvider(IGameStateStorage gameStateStorage) : IEncounterProgressProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);

    public EncounterProgress Get() => new(_gameStateStorage.Get().EncounterProgress);
}
