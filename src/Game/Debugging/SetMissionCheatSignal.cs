namespace Skyline.Debugging;

/// <summary>A developer chose the campaign level to play.</summary>
public readonly record struct SetMissionCheatSignal(int NextCampaignLevel);
