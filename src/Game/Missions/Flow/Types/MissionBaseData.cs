using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Missions.Flow.Types;

/// <summary>What every kind of mission is told when it is placed in the city.</summary>
public sealed record MissionBaseData(
    MissionFamily MissionFamily,
    IReadOnlyList<IContent> RegularReward,
    CompleteScreenType CompleteScreenType,
    MissionEnvironmentId MissionEnvironmentId,
    string? MissionEnvironmentName,
    SpawnPointId MissionSpawnPointId,
    IndicatorType IndicatorType,
    PlayerEntryPoint? PlayerEntryPoint);
