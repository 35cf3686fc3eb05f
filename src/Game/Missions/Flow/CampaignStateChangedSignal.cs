namespace Skyline.Missions.Flow;

/// <summary>A campaign mission begins or ends.</summary>
public readonly record struct CampaignStateChangedSignal(BattleLoopState State);
