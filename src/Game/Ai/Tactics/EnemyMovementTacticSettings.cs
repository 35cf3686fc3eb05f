using Skyline.Ai.Tactics.Configs;
using Skyline.Utilities;

namespace Skyline.Ai.Tactics;

/// <summary>Which tactics an enemy chooses between attacks, and from which set of configurations.</summary>
public sealed class EnemyMovementTacticSettings
{
    /// <summary>The key of a set of the presets.</summary>
    public MovementTacticConfigId ConfigId { get; init; } = new();

    /// <summary>Tactics for the time in which the enemy can't attack.</summary>
    public EnemyWalkList WaitTacticList { get; init; } = new();

    /// <summary>Tactics for the time in which it waits for a token.</summary>
    public EnemyWalkList ReadyForAttackList { get; init; } = new();

    /// <summary>If not null, used instead of the preset.</summary>
    public MovementTacticConfigSet? CustomConfigSet { get; init; }

    public bool UseCustomSettings => CustomConfigSet is not null;

    public IMovementTacticConfig GetRandomWaitTactic(MovementTacticConfigsPreset presets) =>
        GetConfigSet(presets).GetConfig(WaitTacticList.GetRandomValue());

    public IMovementTacticConfig GetRandomReadyForAttackTactic(MovementTacticConfigsPreset presets) =>
        GetConfigSet(presets).GetConfig(ReadyForAttackList.GetRandomValue());

    public IMovementTacticConfig GetIdleTactic(MovementTacticConfigsPreset presets) => GetConfigSet(presets).IdleConfig;

    public IMovementTacticConfig GetAfraidTactic(MovementTacticConfigsPreset presets) => GetConfigSet(presets).RunAway;

    private MovementTacticConfigSet GetConfigSet(MovementTacticConfigsPreset presets) =>
        AssertUtils.Required(UseCustomSettings ? CustomConfigSet : presets.GetSettings(ConfigId), "Movement tactic config set");
}
