using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>How far the player is in the side missions.</summary>
public sealed class SideMissionProgressState
{
    /// <summary>How many missions of each chain are completed.</summary>
    public Dictionary<SideMissionChainId, int> SequenceCompleteAmountSet { get; set; } = [];

    /// <summary>How often each mission of each chain was started.</summary>
    public Dictionary<SideMissionChainId, List<int>> MissionsAttemptAmountSet { get; set; } = [];

    public List<ContentItem> LastCompletedLevelCasesReward { get; set; } = [];

    public SideMissionChainId? CurrentSideMissionChainId { get; set; }

    public SideMissionChainId? LastCompletedSideMissionChainId { get; set; }

    public SideMissionChainId? LastAcceptedSideMissionChainId { get; set; }

    public List<SideMissionChainId> ProposedSideMissionChains { get; set; } = [];

    public int CasesMetaGameShownCount { get; set; }

    /// <summary>How many side missions are completed in all.</summary>
    public int CurrentLevel { get; set; }
}
