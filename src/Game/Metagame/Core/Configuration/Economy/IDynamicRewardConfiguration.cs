using Skyline.Metagame.Core.Contents;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Computes the rewards of campaign levels from the level's number.</summary>
public interface IDynamicRewardConfiguration
{
    ContentItem GetRegularReward(int level);

    /// <summary>The reward cases after a level, each amount once, in weighted random order.</summary>
    IReadOnlyList<ContentItem> GetCasesReward(int campaignLevel, bool isBossLevel, IRandomService randomService);
}
