namespace Skyline.Missions.Flow;

/// <summary>The phases of a campaign mission have been cleared, after its end or in the middle of it.</summary>
public readonly record struct CampaignMissionClearedSignal;

/// <summary>A completed campaign mission is counted; the level is the one that was completed.</summary>
public readonly record struct CampaignMissionCompleteEndSignal(int CompletedLevel);

/// <summary>A campaign mission is over and about to be counted.</summary>
public readonly record struct CampaignMissionCompleteStartSignal(int CompletedLevel);

/// <summary>The player goes on after a death.</summary>
public readonly record struct CampaignMissionContinueSignal;

/// <summary>The player stands where the next mission begins, before it is ready.</summary>
public readonly record struct MissionPlacedSignal;

/// <summary>A campaign mission is ready to begin.</summary>
public readonly record struct CampaignMissionPreparedSignal;

/// <summary>The scene of the next mission is about to be loaded; the player is gone.</summary>
public readonly record struct CampaignMissionReloadSceneSignal;

/// <summary>A campaign mission begins or ends, or a side mission is offered or taken away.</summary>
public readonly record struct CampaignStateChangedSignal(BattleLoopState State);

/// <summary>The player is in the game.</summary>
public readonly record struct LoginCompleteSignal;

/// <summary>The mission starts anew.</summary>
public readonly record struct MissionRestartSignal;

/// <summary>The camera is to look where the next mission begins.</summary>
public readonly record struct PrepareCameraSignal;

/// <summary>The player gave up after a death: the mission starts anew.</summary>
public readonly record struct RevivePlayerFailSignal;

/// <summary>A mission's messages may be shown.</summary>
public readonly record struct ShowMissionMessageSignal;

/// <summary>A mission's story goes on.</summary>
public readonly record struct ShowMissionNarrativeSignal;

/// <summary>Starts the analytics of a campaign mission.</summary>
public readonly record struct StartMissionAnalyticsSignal;

/// <summary>Stops the analytics of a campaign mission.</summary>
public readonly record struct StopMissionAnalyticsSignal;
