namespace Skyline.Metagame.Core.Contents;

/// <summary>The rarity grade of a content, one bit a grade.</summary>
[Flags]
public enum Rarity
{
    None = 0,
    Common = 1,
    Uncommon = 2,
    Rare = 4,
    Epic = 8,
    Legendary = 16,
}
