using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>Reads the order in which the player unlocks heroes.</summary>
public interface ICharacterUnlockProvider
{
    CharacterUnlock Get();

    ICharacterUnlockItemInfo Get(CharacterId characterId);

    /// <summary>All heroes of the sequence, also those that the player owns.</summary>
    IReadOnlyList<CharacterId> GetCharactersForUnlock();
}
