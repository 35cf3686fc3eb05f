using Skyline.Ai.Brains;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Missions.Flow.Types.Cinematic;

/// <summary>The settings of all fights that open with a scripted moment.</summary>
public abstract record StagedFightMissionConfig : MissionConfig
{
    public override MissionType Type => IsBoss ? MissionType.BossFight : MissionType.Fight;

    /// <summary>Frames the start of the scripted moment with a fade.</summary>
    public bool ShowHideScreen { get; init; }

    /// <summary>Traffic keeps this many metres away from the start point while the mission runs.</summary>
    public float CarMovementBlockAreaRadius { get; init; }

    public bool SetTrafficLightsToRed { get; init; }

    /// <summary>Whether the lights run again after the fight.</summary>
    public bool ResetTrafficLights { get; init; }

    /// <summary>Counts as a boss fight, with its rewards.</summary>
    public bool IsBoss { get; init; }

    public required IReadOnlyList<IWaveConfig> Waves { get; init; }

    /// <summary>How the enemies take turns; null for the default.</summary>
    public IBotsBrainConfig? BotsBrainConfig { get; init; }

    /// <summary>The share of all enemies' health that has to be taken to win.</summary>
    public float FightProgressToCompletePhase { get; init; } = 1f;
}
