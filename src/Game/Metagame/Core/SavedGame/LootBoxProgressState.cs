namespace Skyline.Metagame.Core.SavedGame;

/// <summary>The loot boxes opened in each scene.</summary>
public sealed class LootBoxProgressState
{
    public Dictionary<string, List<int>> OpenedChest { get; set; } = [];

    public Dictionary<string, List<int>> OpenedGraffiti { get; set; } = [];
}
