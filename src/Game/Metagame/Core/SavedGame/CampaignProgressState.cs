using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>How far the player is in the campaign.</summary>
public sealed class CampaignProgressState
{
    /// <summary>The level to play next.</summary>
    public int CurrentLevel { get; set; } = 1;

    public List<IContent> LastCompletedLevelLoot { get; set; } = [];

    public List<ContentItem> LastCompletedLevelCasesReward { get; set; } = [];

    public bool IsLastCompletedLevelBoss { get; set; }

    public CompleteScreenType LastCompletedLevelCompleteScreenType { get; set; }

    public int CasesMetaGameShownCount { get; set; }

    public int BossCasesMetaGameShownCount { get; set; }
}
