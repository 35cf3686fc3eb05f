namespace Skyline.World.HeroSense;

/// <summary>What hero sense can find.</summary>
public enum HeroSenseObjectType
{
    Enemy = 0,
    LootBox = 1,
}
