using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>Everything countable that the player owns.</summary>
public sealed class InventoryState
{
    public Cash Cash { get; set; } = new();

    public HeroToken HeroTokens { get; set; } = new();

    public AdToken AdTokens { get; set; } = new();

    public List<CharacterShards> CharacterShards { get; set; } = [];

    public List<ChestSet> Chests { get; set; } = [];

    public List<CharacterParts> CharacterParts { get; set; } = [];
}
