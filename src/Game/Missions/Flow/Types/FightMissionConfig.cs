using Skyline.Ai.Brains;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Dialogue;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Missions.Flow.Types;

/// <summary>A fight against waves of enemies at the mission's start point.</summary>
public sealed record FightMissionConfig : MissionConfig
{
    public override MissionType Type => IsBoss ? MissionType.BossFight : MissionType.Fight;

    /// <summary>Counts as a boss fight, with its rewards.</summary>
    public bool IsBoss { get; init; }

    public required IReadOnlyList<IWaveConfig> Waves { get; init; }

    /// <summary>How the enemies take turns; null for the default.</summary>
    public IBotsBrainConfig? BotsBrainConfig { get; init; }

    /// <summary>The share of all enemies' health that has to be taken to win.</summary>
    public float FightProgressToCompletePhase { get; init; } = 1f;

    /// <summary>An object that appears before the player after the fight.</summary>
    public InteractionPhaseConfig? InteractionConfig { get; init; }

    /// <summary>What the player wears during the mission.</summary>
    public IReadOnlyList<EquipmentId> Equipment { get; init; } = [];

    /// <summary>Traffic keeps this many metres away from the start point while the mission runs.</summary>
    public float CarMovementBlockAreaRadius { get; init; }

    public bool SetTrafficLightsToRed { get; init; }

    /// <summary>Whether the lights run again after the fight.</summary>
    public bool ResetTrafficLights { get; init; }
}
