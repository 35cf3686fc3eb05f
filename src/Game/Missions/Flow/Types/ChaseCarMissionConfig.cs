using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases.Chases;
using Skyline.Missions.Phases.Cinematics;
using Skyline.World.Cars;
using Skyline.World.Roads;

namespace Skyline.Missions.Flow.Types;

/// <summary>A car flees along a route, and has to be stopped by hand or wrecked.</summary>
public sealed record ChaseCarMissionConfig : MissionConfig
{
    public override MissionType Type => MissionType.ChaseCar;

    /// <summary>Opens the chase; the cars wait for it.</summary>
    public TimelineCutscenePhaseConfig? EntryCutscenePhase { get; init; }

    /// <summary>Keeps the screen dark until that cutscene starts.</summary>
    public bool ShowHideScreen { get; init; }

    /// <summary>The roads on which the cars drive.</summary>
    public required RoadSystemMask Path { get; init; }

    public required CarConfiguration EnemyCar { get; init; }

    /// <summary>Each follows the one before it.</summary>
    public IReadOnlyList<CarConfiguration> PoliceCars { get; init; } = [];

    /// <summary>Holds all other traffic at the lights during the mission.</summary>
    public bool SetRedTrafficLights { get; init; }

    /// <summary>Names the highlights of the zip.</summary>
    public required string ZipSkillTutorialTag { get; init; }

    /// <summary>Names the highlights of the ranged skill.</summary>
    public required string RocketSkillTutorialTag { get; init; }

    /// <summary>The heroes for whom the highlights light up.</summary>
    public required IReadOnlyList<CharacterId> AvailableCharacters { get; init; }

    /// <summary>Seconds in which time slows down when the aim finds the car.</summary>
    public float TimeFreezeDuration { get; init; }

    /// <summary>Seconds in which time returns.</summary>
    public float TimeUnfreezeDuration { get; init; }

    /// <summary>The time scale while the aim is on the car.</summary>
    public required float TimeScale { get; init; }

    public required StopCarCinematicPhaseConfig StopCarCinematicConfig { get; init; }

    /// <summary>Removes the cars before the closing cutscene.</summary>
    public bool DestroyCar { get; init; }

    /// <summary>Fades out and in before the closing cutscene.</summary>
    public bool ShowFadeScreen { get; init; }

    public TimelineCutscenePhaseConfig? CutsceneAfterChase { get; init; }
}
