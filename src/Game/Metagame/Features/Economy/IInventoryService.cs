using Skyline.Metagame.Core;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Features.Economy;

/// <summary>What the player holds, for everybody who only shows it or gives a little.</summary>
public interface IInventoryService
{
    Cash GetCash();

    void AddCash(Cash cash);

    HeroToken GetHeroTokens();

    CharacterShards GetCharacterShards(CharacterId characterId);

    CharacterParts GetCharacterParts(CharacterId characterId);

    void AddCharacterParts(CharacterParts characterParts);

    IReadOnlyList<ChestSet> GetChests();

    int GetResourceAmount(IMatchable<IResource> resourceIdentity);
}
