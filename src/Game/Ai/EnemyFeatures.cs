using Skyline.Metagame.Core.Configuration.Features;

namespace Skyline.Ai;

/// <inheritdoc cref="IEnemyFeatures"/>
public sealed class EnemyFeatures(IGameFeaturesConfiguration gameFeaturesConfiguration) : IEnemyFeatures
{
    public bool IsActiveAttackDelay => gameFeaturesConfiguration.IsActiveEnemiesAttackDelay;

    public bool IsActiveAttackTokenIcon { get; set; }
}
