/*
 * Checks how stat values are put together, in a skill's storage from modifiers and in a unit's
 * storage from level, preset and modifiers. The first test adds and removes modifiers while it
 * records the notices. The second fills a unit through InitStats and follows the values into the
 * storage and the unit's state.
 */
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Presentation.Animation;
using Skyline.TestSupport;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Tests.Units.Stats;

public sealed class UnitStatsTests : UnitTest
{
    private const string Crit = StatsUtility.CRIT_VALUE;

    [Fact]
    public void Bonuses_add_first_then_multiply_and_leave_nothing_behind()
    {
        var stats = new SkillStatsStorage();
        stats.StatsChanged += names => Story.Add(string.Join(',', names));
        var twice = Bonus(2f, StatOperation.Multiplie);
        var more = Bonus(0.1f, StatOperation.Plus);

        stats.AddLastModificator(twice);
        stats.AddFirstModificator(more);
        stats.AddFirstModificator(Bonus(0.2f, StatOperation.Plus));
        // Although the doubling was added first, it applies last: (0.1 + 0.2) * 2 = 0.6.
        Assert.Equal(0.6f, stats.GetStat(Crit), 5);

        stats.RemoveModificator(twice);
        stats.RemoveModificator(more);
        Assert.Equal(0.2f, stats.GetStat(Crit), 5);
        // Three additions and two removals make five notices.
        Assert.Equal("critValue critValue critValue critValue critValue", Told());
        Assert.Equal(0f, stats.GetStat("Unknown"));
    }

    [Fact]
    public void A_units_level_goes_before_its_preset_and_its_preset_before_nothing()
    {
        var unit = NewUnit(parts: new UnitStatsStorage());
        var stats = unit.Object.Require<UnitStatsStorage>();
        var written = new Stat(StatsUtility.CRIT_CHANCE, 0.1f);
        var preset = new UnitPreset
        {
            SecretUniqueKey = "Brute",
            Id = new UnitId("Brute"),
            Skin = new Skin("Brute", Dummy.Of<ITemplate<IUnitAnimator>>()),
            Stats = new UnitStats { DynamicStats = [written, new("own", 3f)], StaticStats = [new(StaticStatsUtility.DEATH_DELAY, 2f)] },
        };
        var level = Dummy.Of<IUnitLevelStatsProvider>((nameof(IUnitLevelStatsProvider.GetStats), new Stat[]
        {
            new("BaseHealth", 350.7f), new(StatsUtility.CRIT_CHANCE, 0.2f), new(Crit, 0.5f), new(StaticStatsUtility.DEATH_DELAY, 5f),
        }));

        stats.InitStats(preset, level, 7f);
        // The fraction of 350.7 is dropped, not rounded. Health goes to the state's limit, and
        // reading it back as a stat below gives 0.
        Assert.Equal(350, unit.State.HealthLimit.Value);
        Assert.Equal(7f, unit.State.AttackPower.Value);
        Assert.Equal(0.2f, stats.GetStat(StatsUtility.CRIT_CHANCE));
        Assert.Equal(3f, stats.GetStat("own"));
        Assert.Equal(0f, stats.GetStat(StatsUtility.BASE_HEALTH));
        // For static stats the preset's 2 stands, and the level's 5 is not used.
        Assert.Equal(2f, stats.GetStaticStat(StaticStatsUtility.DEATH_DELAY));
        // The level's 0.2 must not be written into the preset's own Stat object.
        Assert.Equal(0.1f, written.Value);

        // A bonus replaces the level's value for good.
        var bonus = Bonus(0.2f, StatOperation.Plus);
        Assert.Equal(0.5f, stats.GetStat(Crit));
        // The result is 0.2, not 0.5 + 0.2, and once the bonus is removed it falls to 0, not back
        // to 0.5.
        stats.AddFirstModificator(bonus);
        Assert.Equal(0.2f, stats.GetStat(Crit));
        stats.RemoveModificator(bonus);
        Assert.Equal(0f, stats.GetStat(Crit));
    }

    private static UpdateStatsDecorator Bonus(float value, StatOperation operation) => new(new StatOperationModel(Crit, value, operation));
}
