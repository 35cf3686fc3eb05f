using Skyline.Metagame.Core;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Features.Economy;

/// <summary>Read access to the player's inventory, and simple grants.</summary>
public interface IInventoryService
{
    Cash GetCash();

    void AddCash(Cash cash);

    void AddAdTokens(AdToken adTokens);

    HeroToken GetHeroTokens();

    CharacterShards GetCharacterShards(CharacterId characterId);

    CharacterParts GetCharacterParts(CharacterId characterId);

    void AddCharacterParts(CharacterParts characterParts);

    IReadOnlyList<ChestSet> GetChests();

    int GetResourceAmount(IMatchable<IResource> resourceIdentity);
}
