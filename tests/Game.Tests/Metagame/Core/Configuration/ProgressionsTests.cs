/*
 * Turns district experience into levels and resolves the counters that earn it, using a document
 * with two districts and two counters. Configs finds a district's progression by its id, and
 * Progressions then answers questions about that progression, so tests pass the result of the
 * first into the second.
 */
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Info;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class ProgressionsTests
{
    /// <summary>
    /// Business lists its counters in the reverse order of ProgressionCounterSet, so a result in
    /// the set's order would be noticed. Pier names a counter that the set lacks.
    /// </summary>
    private static readonly Configured Provider = new(
        """
        {
          "ProgressionCounterSet": { "Items": [
            { "$type": "KillEnemyProgressionCounterConfig", "Id": "Enemies" },
            { "$type": "OpenLootBoxProgressionCounterConfig", "LootBoxType": 1, "Id": "Graffiti" }] },
          "DistrictProgressionSet": [
            {
              "DistrictId": "Business",
              "CounterExperienceRewards": [
                { "ProgressionCounterId": "Graffiti", "ExperienceReward": 15 },
                { "ProgressionCounterId": "Enemies", "ExperienceReward": 2 }],
              "Levels": [
                { "Level": 1, "ExperienceRequired": 50 }, { "Level": 2, "ExperienceRequired": 100 },
                { "Level": 3, "ExperienceRequired": 250 }]
            },
            { "DistrictId": "Pier", "CounterExperienceRewards": [{ "ProgressionCounterId": "Fish" }] }]
        }
        """);

    private static readonly DistrictProgressionConfigProvider Configs = new(Provider);
    private static readonly DistrictProgressionConfiguration Progressions = new(Provider, Configs);

    /// <summary>
    /// ExperienceRequired is a running total, not a cost per level. With 99, level 1 was reached at
    /// 50, which leaves 49 in the level, and the next level spans 100 - 50 = 50. That fourth number
    /// is the whole span, not what remains. At the last level both numbers are 0.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 10, 50, false)]
    [InlineData(50, 1, 0, 50, false)]
    [InlineData(99, 1, 49, 50, false)]
    [InlineData(100, 2, 0, 150, false)]
    [InlineData(260, 3, 0, 0, true)]
    public void Experience_turns_into_levels(int experience, int level, int inLevel, int forNext, bool isMax) =>
        Assert.Equal(new ProgressionLevelInfo(level, inLevel, forNext, isMax), Progressions.GetLevelInfo(experience, Business));

    [Fact]
    public void A_progression_lists_its_own_counters_in_its_own_order()
    {
        var counters = Progressions.GetAllCounters(Business);

        Assert.Equal(["Graffiti", "Enemies"], counters.Select(counter => (string)counter.Id));
        Assert.Equal(LootBoxType.Graffiti, Assert.IsType<OpenLootBoxProgressionCounterConfig>(counters[0]).LootBoxType);
        Assert.Equal(15, Progressions.GetCounterExperienceReward(new("Graffiti"), Business));
        Assert.Equal(250, Progressions.GetMaxExperience(Business));
        Assert.Equal(100, Progressions.GetExperienceRequired(2, Business));
        // Pier's progression itself is found without trouble; the unknown counter surfaces only
        // when its counters are resolved.
        Assert.Equal(
            "Can't find ProgressionCounterConfig with id Fish",
            Assert.Throws<ConfigurationException>(() => Progressions.GetAllCounters(Configs.Get(new("Pier")))).Message);
    }

    private static DistrictProgressionConfig Business => Configs.Get(new("Business"));
}
