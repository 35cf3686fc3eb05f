using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Campaign;
using Skyline.Utilities.Collections;

namespace Skyline.Missions.Flow;

/// <inheritdoc cref="ICampaignMissionDatabase"/>
public sealed class CampaignMissionDatabase(string id, MissionSetConfig missionSetConfig, MissionSetConfig? debugMissionSetConfig = null)
    : ICampaignMissionDatabase
{
    /// <summary>Saved games remember it.</summary>
    public string Id { get; } = id;

    /// <summary>Plays the debug chains instead of the campaign.</summary>
    public bool EnableDebug { get; set; }

    public IReadOnlyList<CampaignMissionChain> Chains => EnableDebug ? debugMissionSetConfig?.Chains ?? [] : missionSetConfig.Chains;

    public IEnumerable<SceneMissionSet> LevelMissionsSet => Chains.SelectMany(static chain => chain.Levels);

    public IEnumerable<MissionDatabaseEntry> AllMissionsEntries => Chains.SelectMany(static chain => chain.Entries);

    public int GetMissionCount() => Chains.Sum(static chain => chain.MissionCount);

    public SceneId GetSceneId(int campaignMission)
    {
        var mission = GetMission(campaignMission);
        return LevelMissionsSet.First(set => set.MissionDatabaseEntries.Contains(mission)).Scene;
    }

    public MissionDatabaseEntry GetMission(int campaignMission) =>
        AllMissionsEntries.GetElementInLoop(campaignMission, static entry => entry.LoopType);

    public CampaignMissionChain GetMissionChain(int campaignMission)
    {
        var mission = GetMission(campaignMission);
        return Chains.First(chain => chain.Entries.Contains(mission));
    }

    public bool HasNextMissionInChain(int campaignMission) => GetMissionChain(campaignMission).Entries[^1] != GetMission(campaignMission);

    public int GetFirstPassOnlyMissionCount() => CountMissions(LoopType.FirstPassOnly);

    public int GetAnyMissionCount() => CountMissions(LoopType.Any);

    private int CountMissions(LoopType chainType) =>
        Chains.Where(chain => chain.LoopType == chainType).Sum(static chain => chain.MissionCount);
}
