using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Skills;

/// <summary>One level of a skill.</summary>
public sealed class SkillLevelConfig
{
    public int Level { get; set; }

    /// <summary>What the next level costs; the price of level 0 buys the skill.</summary>
    public required IPrice LevelUpPrice { get; set; }
}
