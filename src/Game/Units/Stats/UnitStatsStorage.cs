/*
 * Builds a unit's stats from its preset and level, then answers reads and passes modifier changes
 * to a ChangeableStats. InitStats has to run first: until then changeable stats read 0, modifier
 * changes are dropped and Preset is null. Static stats take no modifiers.
 */
using Skyline.Metagame.Core.Info;
using Skyline.Units.Presets;

namespace Skyline.Units.Stats;

/// <inheritdoc cref="IUnitStats"/>
public sealed class UnitStatsStorage : UnitComponent, IUnitStats
{
    private const float DefaultHealth = 100f;

    private ChangeableStats? _changeable;

    public event Action<string[]>? StatsChanged;

    public UnitPreset Preset { get; private set; } = null!;

    public IStats DynamicStats { get; private set; } = StatsUtility.GetUnitStats();

    public IStats StaticStats { get; private set; } = StaticStatsUtility.GetUnitStats();

    public LastHitData LastHit { get; set; }

    public LastAttack LastAttack { get; set; }

    public void InitStats(UnitPreset preset, IUnitLevelStatsProvider levelStats, float power)
    {
        Preset = preset;
        var ofLevel = levelStats.GetStats();
        // The cast cuts off the fraction, so 99.9 becomes 99.
        Unit.Health.Init((int)HealthOf(ofLevel));
        Unit.State.InitAttackPower(power);

        var dynamicStats = new DecoratedStatsCollection(StatsUtility.GetUnitStats());
        Fill(dynamicStats, preset.Stats.DynamicStats);
        // Filled after the preset, so the level's value wins where both name the same stat.
        Fill(dynamicStats, ofLevel);
        DynamicStats = dynamicStats;
        _changeable = new ChangeableStats(dynamicStats);
        // Passed on through this class's own event, so that others can subscribe before InitStats
        // has made the ChangeableStats.
        _changeable.Changed += names => StatsChanged?.Invoke(names);

        var staticStats = StaticStatsUtility.GetUnitStats();
        Fill(staticStats, preset.Stats.StaticStats);
        StaticStats = staticStats;
    }

    public float GetStat(string statName) => _changeable?.GetStat(statName) ?? 0f;

    /// <summary>
    /// Searches the list itself, because StatsCollection.GetStat logs an error for a missing name.
    /// The cast relies on StaticStats being assigned only a StatsCollection, as both assignments
    /// here do.
    /// </summary>
    public float GetStaticStat(string statName)
    {
        var stats = ((StatsCollection)StaticStats).AllStats;
        for (var i = 0; i < stats.Count; i++)
        {
            if (stats[i].Name == statName)
            {
                return stats[i].Value;
            }
        }

        return 0f;
    }

    public void RemoveModificator(UpdateStatsDecorator decorator) => _changeable?.Remove(decorator);

    public void AddFirstModificator(UpdateStatsDecorator decorator) => _changeable?.AddFirst(decorator);

    public void AddLastModificator(UpdateStatsDecorator decorator) => _changeable?.AddLast(decorator);

    /// <summary>Whoever hit last remembers others whom he hit: the dead would keep each other in memory.</summary>
    protected override void OnDestroyed()
    {
        LastHit = default;
        LastAttack = default;
    }

    /// <summary>
    /// Ignores case, unlike the other name lookups here, and falls back to 100 if the level gives
    /// no health.
    /// </summary>
    private static float HealthOf(IReadOnlyList<Stat> levelStats) =>
        levelStats.FirstOrDefault(static stat => stat.Name.Equals(StatsUtility.BASE_HEALTH, StringComparison.OrdinalIgnoreCase))?.Value
        ?? DefaultHealth;

    private static void Fill(IStats stats, IReadOnlyList<Stat> with)
    {
        foreach (var stat in with)
        {
            stats.AddStat(stat);
        }
    }
}
