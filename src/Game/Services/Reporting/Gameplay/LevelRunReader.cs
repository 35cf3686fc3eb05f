using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Current;

namespace Skyline.Services.Reporting.Gameplay;

/// <summary>Describes the running campaign or side mission for its events.</summary>
public sealed class LevelRunReader(
    ICurrentMissionLoopProvider missionLoops, ICurrentMissionInfoProvider missionInfos, ICurrentMissionDataProvider missionData)
{
    /// <summary>In unscaled time.</summary>
    public float StartTime => missionLoops.CurrentMissionLoop?.LevelStartTime ?? 0f;

    public IReadOnlyList<Dictionary<string, object?>> Stages =>
        [.. (missionLoops.CurrentMissionLoop?.StagesInfo ?? []).Select(static stage => stage.Arguments)];

    /// <summary>Null between missions.</summary>
    public LevelRun? Read(int attempt)
    {
        if (missionInfos.CurrentMissionInfo is not { } mission || missionData.GetCurrentMissionData() is not { } chain)
        {
            return null;
        }

        return new LevelRun
        {
            LevelScheme = mission.Name ?? "",
            MissionPoint = $"{mission.MissionStartPoint}",
            Attempt = attempt,
            LevelType = chain.ChainId,
            ChainMissionNumber = missionData.GetCurrentMissionIndex(),
        };
    }
}
