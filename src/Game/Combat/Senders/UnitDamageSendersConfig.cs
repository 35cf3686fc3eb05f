using Skyline.Units;

namespace Skyline.Combat.Senders;

/// <summary>The steps of all attacks, and the rules that two of them apply.</summary>
public sealed class UnitDamageSendersConfig
{
    /// <summary>The steps, in their order.</summary>
    public List<DamageSenderSelector> PlayerHandlers { get; init; } = [];

    /// <summary>For all who are no player; empty, they attack like the player.</summary>
    public List<DamageSenderSelector> EnemyHandlers { get; init; } = [];

    public List<UnitToDamageAttributeConfig> AttributeConfigs { get; init; } = [];

    public List<ModificationConfig> ModificationConfigs { get; init; } = [];

    public IReadOnlyList<string> GetTypesChain(UnitType unitType) =>
        (unitType != UnitType.Player && EnemyHandlers.Count > 0 ? EnemyHandlers : PlayerHandlers)
            .ConvertAll(static step => step.SenderName);
}
