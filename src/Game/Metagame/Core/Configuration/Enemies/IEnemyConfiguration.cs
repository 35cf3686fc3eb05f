using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Enemies;

/// <summary>Reads how strong an enemy is at a campaign level.</summary>
public interface IEnemyConfiguration
{
    int GetLevel(UnitId enemyId, int campaignLevel);

    IReadOnlyList<Stat> GetStats(UnitId enemyId, int campaignLevel);
}
