namespace Skyline.Missions.Flow;

/// <summary>The scene of the next mission is about to be loaded; the player is gone.</summary>
public readonly record struct CampaignMissionReloadSceneSignal;
