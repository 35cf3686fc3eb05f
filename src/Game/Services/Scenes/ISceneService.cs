using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Services.Scenes;

/// <summary>Tells which scene is loaded and which one a mission is played in.</summary>
public interface ISceneService
{
    /// <summary>Whether that campaign level is played in another scene than the loaded one.</summary>
    bool IsNeedReload(int nextCampaignLevel);

    /// <summary>The scene that was asked for last; empty before the first one is loaded.</summary>
    SceneId CurrentSceneId { get; }

    SceneId CurrentMissionSceneId { get; }

    SceneId GetCampaignMissionSceneId(int campaignLevel);
}
