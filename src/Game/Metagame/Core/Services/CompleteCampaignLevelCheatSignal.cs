namespace Skyline.Metagame.Core.Services;

/// <summary>A developer completes the running campaign level.</summary>
public readonly record struct CompleteCampaignLevelCheatSignal;
