namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads what the loot boxes of the city cost.</summary>
public interface ILootBoxesConfiguration
{
    int FreeLootBoxesCount { get; }

    bool IsGraffitiAdRewardDisabled { get; }
}
