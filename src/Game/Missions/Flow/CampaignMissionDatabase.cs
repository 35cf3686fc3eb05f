using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow;

/// <inheritdoc cref="ICampaignMissionDatabase"/>
public sealed class CampaignMissionDatabase(string id, SceneId scene) : ICampaignMissionDatabase
{
    /// <summary>Saved games remember it.</summary>
    public string Id { get; } = id;

    public SceneId GetSceneId(int campaignMission) => scene;
}
