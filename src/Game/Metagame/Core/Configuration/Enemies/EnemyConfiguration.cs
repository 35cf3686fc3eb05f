using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Enemies;

/// <inheritdoc cref="IEnemyConfiguration"/>
public sealed class EnemyConfiguration(IGameConfigProvider gameConfigProvider) : ConfigurationView(gameConfigProvider), IEnemyConfiguration
{
    public int GetLevel(UnitId enemyId, int campaignLevel) => Step(enemyId, campaignLevel).EnemyLevel;

    public IReadOnlyList<Stat> GetStats(UnitId enemyId, int campaignLevel) => Step(enemyId, campaignLevel).Stats;

    private EnemyStatsConfig Step(UnitId enemyId, int campaignLevel) =>
        Config.GetEnemyConfig(enemyId).GetEnemyStatsConfig(campaignLevel);
}
