using Skyline.Ai.Brains;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Defence;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Missions.Flow.Types;

/// <summary>An ally has to be defended against endless waves.</summary>
public sealed record DefendObjectMissionConfig : MissionConfig
{
    public override MissionType Type => MissionType.DefendObject;

    public required DefendUnitPhaseConfig UnitToDefend { get; init; }

    /// <summary>Repeated until the defence ends.</summary>
    public required IReadOnlyList<IWaveConfig> Waves { get; init; }

    /// <summary>How the enemies take turns against the player; null for the default.</summary>
    public IBotsBrainConfig? BotsBrainConfig { get; init; }
}
