/*
 * Wraps CampaignProgressState with the rules for moving on a level and finding its rewards.
 * CompleteLevel stores the outcome of a level; the regular and chest rewards are worked out from
 * it on request, while the case reward is drawn once and stored. Nothing here saves the state, so
 * the caller must.
 */
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Features.Campaign;

/// <summary>How far the player is in the campaign, and what the last finished level gave.</summary>
public sealed class CampaignProgress(CampaignProgressState state, ICampaignConfiguration campaignConfiguration)
{
    private readonly CampaignProgressState _state = AssertUtils.Required(state);
    private readonly ICampaignConfiguration _campaignConfiguration = AssertUtils.Required(campaignConfiguration);

    public int CurrentLevel
    {
        get => _state.CurrentLevel;
        set => _state.CurrentLevel = value;
    }

    /// <summary>
    /// The current level is the one still to be finished, so level 1 means that none is completed.
    /// </summary>
    public int LevelsCompleted => CurrentLevel - 1;

    public bool IsLastCompletedLevelBoss
    {
        get => _state.IsLastCompletedLevelBoss;
        set => _state.IsLastCompletedLevelBoss = value;
    }

    public CompleteScreenType LastCompletedLevelCompleteScreenType
    {
        get => _state.LastCompletedLevelCompleteScreenType;
        set => _state.LastCompletedLevelCompleteScreenType = value;
    }

    public int CasesMetaGameShownCount
    {
        get => _state.CasesMetaGameShownCount;
        set => _state.CasesMetaGameShownCount = value;
    }

    public int BossCasesMetaGameShownCount
    {
        get => _state.BossCasesMetaGameShownCount;
        set => _state.BossCasesMetaGameShownCount = value;
    }

    public IReadOnlyList<IContent> LastCompletedLevelLoot
    {
        get => _state.LastCompletedLevelLoot;
        // Copied into a new collection, so that later changes to the caller's list do not reach
        // the state.
        set => _state.LastCompletedLevelLoot = [.. value];
    }

    public IReadOnlyList<ContentItem> LastCasesReward
    {
        get => _state.LastCompletedLevelCasesReward;
        set => _state.LastCompletedLevelCasesReward = [.. value];
    }

    /// <summary>The loot as it is shown: the amounts of each resource in one.</summary>
    public IReadOnlyList<ContentItem> LastRegularReward => LevelsCompleted < 1
        ? []
        : ContentUtils.AppendItemsByContentType([.. LastCompletedLevelLoot.Select(content => new ContentItem(content, Rarity.Common))]);

    /// <summary>
    /// With no level completed there is no chest to name, so this throws, whereas
    /// LastChestRewardPrice answers zero.
    /// </summary>
    public ChestId LastChestReward => LevelsCompleted < 1
        ? throw new InvalidOperationException("Complete at least one level")
        : _campaignConfiguration.GetChestReward(LevelsCompleted, IsLastCompletedLevelBoss);

    public IPrice LastChestRewardPrice => LevelsCompleted < 1
        ? ResourcePrice.Zero
        : _campaignConfiguration.GetChestRewardPrice(LevelsCompleted, IsLastCompletedLevelBoss);

    public void SetLevel(int level) => CurrentLevel = level;

    public void CompleteLevel(IEnumerable<IContent> missionReward, bool isBoss, CompleteScreenType completeScreenType)
    {
        // Must come before the case reward is drawn, which looks up LevelsCompleted: finishing
        // level 4 makes CurrentLevel 5 and LevelsCompleted 4.
        CurrentLevel++;
        LastCompletedLevelLoot = [.. missionReward];
        IsLastCompletedLevelBoss = isBoss;
        LastCompletedLevelCompleteScreenType = completeScreenType;

        // Counted before the draw below, so the first case screen asks the configuration for count
        // 1. Boss levels have a count of their own.
        if (completeScreenType == CompleteScreenType.Cases)
        {
            _ = isBoss ? BossCasesMetaGameShownCount++ : CasesMetaGameShownCount++;
        }

        // Stored because the draw gets a random source: drawing again later could give other cases
        // than the player was shown.
        LastCasesReward = GetLastCasesReward();
    }

    /// <summary>
    /// Makes a new draw on each call; read LastCasesReward for the stored one. The result is empty
    /// while no case screen of that kind, boss or regular, has been counted.
    /// </summary>
    public IReadOnlyList<ContentItem> GetLastCasesReward()
    {
        var shownCount = IsLastCompletedLevelBoss ? BossCasesMetaGameShownCount : CasesMetaGameShownCount;
        return shownCount < 1
            ? []
            : _campaignConfiguration.GetCaseReward(
                LevelsCompleted, shownCount, IsLastCompletedLevelBoss, RandomServiceProvider.GetDefault());
    }

    /// <summary>How much of a resource the last level gave.</summary>
    public TResource GetLastRegularResourceReward<TResource>()
        where TResource : class, IResource, new() =>
        LastRegularReward.Select(item => (item.Content as ResourceContent)?.Resource).OfType<TResource>().FirstOrDefault()
            ?? new TResource();
}
