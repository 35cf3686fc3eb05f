/*
 * Looks up one enemy's level and stats in the enemy configuration, by its id and the current
 * campaign level. That level is read on each call, so the answers follow the campaign without any
 * refresh.
 */
using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;

namespace Skyline.Units.Stats;

/// <summary>An enemy's stats for the current campaign level.</summary>
public sealed class EnemyUnitLevelStatsProvider(
    UnitId enemyId, IEnemyConfiguration enemyConfiguration, ICampaignLevelProvider campaignLevelProvider) : IUnitLevelStatsProvider
{
    public int GetLevel() => enemyConfiguration.GetLevel(enemyId, campaignLevelProvider.CurrentLevel);

    public IReadOnlyList<Stat> GetStats() => enemyConfiguration.GetStats(enemyId, campaignLevelProvider.CurrentLevel);
}
