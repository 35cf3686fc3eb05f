using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>The damage senders of all units, and the modifier rules.</summary>
public sealed class UnitDamageSendersConfig
{
    /// <summary>In order.</summary>
    public List<DamageSenderSelector> PlayerHandlers { get; init; } = [];

    /// <summary>For non-player units; if empty, the player's senders are used.</summary>
    public List<DamageSenderSelector> EnemyHandlers { get; init; } = [];

    public List<UnitToDamageAttributeConfig> AttributeConfigs { get; init; } = [];

    public List<ModificationConfig> ModificationConfigs { get; init; } = [];

    public IReadOnlyList<string> GetTypesChain(UnitType unitType) =>
        (unitType != UnitType.Player && EnemyHandlers.Count > 0 ? EnemyHandlers : PlayerHandlers)
            .ConvertAll(static step => step.SenderName);
}
