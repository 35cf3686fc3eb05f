/*
 * Computes cash rewards that grow with the logarithm of the level. The regular reward is the base
 * for the small case, and the larger cases are multiples of the small one.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;
using Skyline.Utilities.Collections;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IDynamicRewardConfiguration"/>
public sealed class DynamicRewardConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IDynamicRewardConfiguration
{
    private DynamicRewardConfig Reward => Config.DynamicReward;

    public ContentItem GetRegularReward(int level) => CashItem(GetBaseCashReward(level), Rarity.Common);

    public IReadOnlyList<ContentItem> GetCasesReward(int campaignLevel, bool isBossLevel, IRandomService randomService)
    {
        var smallCase = GetSmallCaseReward(campaignLevel, isBossLevel);
        // The order of the weights must match the order of the amounts below: two weights after a
        // boss, three otherwise.
        var weights = isBossLevel ? Reward.BossCaseDropChance : Reward.BaseCaseDropChance;
        List<(int Amount, int Weight)> drops = isBossLevel
            ? [(smallCase, weights[0]), (3 * smallCase, weights[1])]
            : [(smallCase, weights[0]), (2 * smallCase, weights[1]), (3 * smallCase, weights[2])];

        var cases = new List<ContentItem>(drops.Count);
        // Draws without replacement: each drawn case leaves the list, so it can't come twice and
        // the loop ends. The remaining weights decide the next draw.
        while (drops.Count > 0)
        {
            var drawn = drops.SelectWeightedRandom(drop => drop.Weight, randomService);
            drops.Remove(drawn);
            cases.Add(CashItem(drawn.Amount, isBossLevel ? Rarity.Rare : Rarity.Common));
        }

        return cases;
    }

    private static ContentItem CashItem(int amount, Rarity rarity) => new(new ResourceContent(new Cash(amount)), rarity);

    /// <summary>
    /// Takes a decimal so that the division keeps its fraction: 450 with step 100 gives 4.5, then
    /// 5, then 500.
    /// </summary>
    private static int RoundTo(int step, decimal amount) => (int)(Math.Round(amount / step, MidpointRounding.AwayFromZero) * step);

    // Uses decimals so that midpoints round up the same way on every machine.
    private int GetBaseCashReward(int level)
    {
        // Level 1 gives 0, level 4 gives 2 and level 8 gives 3. The level must be at least 1,
        // since the logarithm of 0 is infinite and its conversion to decimal throws.
        var doublings = (decimal)Math.Log2(level);
        return RoundTo(10, Reward.BaseRevenue * (1 + doublings * (decimal)Reward.BaseRevenueMultiplier));
    }

    /// <summary>
    /// Starts from the already rounded regular reward. With a base of 100, a multiplier of 0.5 and
    /// level 4, that is 200; a case revenue of 250 makes 450, rounded to 500.
    /// </summary>
    private int GetSmallCaseReward(int level, bool isBoss) =>
        RoundTo(100, GetBaseCashReward(level) + (isBoss ? Reward.BossCaseBaseRevenue : Reward.CaseBaseRevenue));
}
