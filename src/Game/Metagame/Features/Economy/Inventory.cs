using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Economy;

/// <summary>The player's countable resources, backed by the saved game. Callers save after a change.</summary>
public sealed class Inventory(InventoryState state)
{
    private readonly InventoryState _state = AssertUtils.Required(state);

    public Cash Cash => _state.Cash;

    public HeroToken HeroTokens => _state.HeroTokens;

    public AdToken AdTokens => _state.AdTokens;

    public IReadOnlyList<CharacterShards> CharacterShards => _state.CharacterShards;

    public IReadOnlyList<CharacterParts> CharacterParts => _state.CharacterParts;

    public IReadOnlyList<ChestSet> Chests => _state.Chests;

    public CharacterShards GetCharacterShards(CharacterId characterId) =>
        EntryLike(new CharacterShards(characterId, 0), _state.CharacterShards);

    public CharacterParts GetCharacterParts(CharacterId characterId) =>
        EntryLike(new CharacterParts(characterId, 0), _state.CharacterParts);

    public ChestSet GetChests(ChestId chestId) => EntryLike(new ChestSet(chestId, 0), _state.Chests);

    public void AddCharacterShards(CharacterShards characterShards)
    {
        AssertUtils.NotNull(characterShards, nameof(characterShards));
        GetCharacterShards(characterShards.CharacterId).Add(characterShards);
    }

    public void AddCharacterParts(CharacterParts characterParts)
    {
        AssertUtils.NotNull(characterParts, nameof(characterParts));
        GetCharacterParts(characterParts.CharacterId).Add(characterParts);
    }

    public void AddChests(ChestSet chestSet)
    {
        AssertUtils.NotNull(chestSet, nameof(chestSet));
        GetChests(chestSet.ChestId).Add(chestSet);
    }

    public void TakeCharacterShards(CharacterShards characterShards)
    {
        AssertUtils.NotNull(characterShards, nameof(characterShards));
        GetCharacterShards(characterShards.CharacterId).Subtract(characterShards);
    }

    public void TakeCharacterParts(CharacterParts characterParts)
    {
        AssertUtils.NotNull(characterParts, nameof(characterParts));
        GetCharacterParts(characterParts.CharacterId).Subtract(characterParts);
    }

    public void TakeChests(ChestSet chestSet)
    {
        AssertUtils.NotNull(chestSet, nameof(chestSet));
        GetChests(chestSet.ChestId).Subtract(chestSet);
    }

    /// <summary>The entry with the same key, created at zero so that it can be observed before the first gain.</summary>
    private static T EntryLike<T>(T empty, List<T> entries)
        where T : class, IResource
    {
        var entry = entries.Find(entry => entry.IsMatch(empty));
        if (entry is null)
        {
            entries.Add(entry = empty);
        }

        return entry;
    }
}
