namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>What a loot box of the city looks like.</summary>
public enum LootBoxType
{
    Chest = 0,
    Graffiti = 1,
}
