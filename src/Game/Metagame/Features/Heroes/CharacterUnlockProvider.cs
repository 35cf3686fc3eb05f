using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Heroes;

/// <inheritdoc cref="ICharacterUnlockProvider"/>
public sealed class CharacterUnlockProvider(IGameStateStorage gameStateStorage) : ICharacterUnlockProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);

    private List<CharacterUnlockSequenceItemState> Sequence => _gameStateStorage.Get().CharacterUnlock.UnlockSequence.Sequence;

    public CharacterUnlock Get()
    {
        var gameState = _gameStateStorage.Get();
        return new CharacterUnlock(gameState.CharacterUnlock, gameState.CharacterSet.Characters.Select(character => character.Id));
    }

    public ICharacterUnlockItemInfo Get(CharacterId characterId) => Sequence.First(item => item.CharacterId == characterId);

    public IReadOnlyList<CharacterId> GetCharactersForUnlock() => [.. Sequence.Select(item => item.CharacterId)];
}
