using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Services;

/// <summary>A developer completes the running campaign level.</summary>
public readonly record struct CompleteCampaignLevelCheatSignal;

/// <summary>The player has entered a district.</summary>
public readonly record struct PlayerDistrictChangedSignal(DistrictId DistrictId);

/// <summary>Something happened that a tutorial may wait for.</summary>
public readonly record struct TutorialForceUpdateSignal;
