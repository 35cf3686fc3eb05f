using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow;

/// <summary>The missions of a campaign by its levels.</summary>
public interface ICampaignMissionDatabase
{
    /// <summary>The scene in which a level is played.</summary>
    SceneId GetSceneId(int campaignMission);
}
