using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>One level of a hero.</summary>
public sealed class CharacterLevelConfig
{
    public int Level { get; set; }

    public List<Stat> Stats { get; set; } = [];

    /// <summary>What the next level costs; the price of level 0 buys the hero.</summary>
    public required IPrice LevelUpPrice { get; set; }
}
