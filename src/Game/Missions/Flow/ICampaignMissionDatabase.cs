using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Campaign;

namespace Skyline.Missions.Flow;

/// <summary>Looks up the missions of a campaign by level. Levels start at 1 and loop after the first pass.</summary>
public interface ICampaignMissionDatabase
{
    SceneId GetSceneId(int campaignMission);

    MissionDatabaseEntry GetMission(int campaignMission);

    CampaignMissionChain GetMissionChain(int campaignMission);

    bool HasNextMissionInChain(int campaignMission);

    int GetFirstPassOnlyMissionCount();

    int GetAnyMissionCount();
}
