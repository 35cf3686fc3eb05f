/*
 * Turns a callback into a task, so that the queue can wait for the reward screen of the last
 * completed level.
 */
using Skyline.Guidance.PostMission;
using Skyline.Metagame.Features.Campaign;

namespace Skyline.Guidance.Actions;

/// <summary>Shows the reward screen of the campaign level that was completed last.</summary>
public sealed class TryShowMetaGameAfterCampaignMission(ICampaignProgressProvider campaignProgressProvider, IMetaGames metaGames)
    : ITriggerableAction
{
    public int Priority => 0;

    public Task Trigger()
    {
        var completion = new TaskCompletionSource();
        var progress = campaignProgressProvider.Get();
        // The task ends only when metaGames calls SetResult, which throws if it is called twice.
        metaGames.TryShowCampaignMeta(progress.LevelsCompleted, progress.LastCompletedLevelCompleteScreenType, completion.SetResult);
        return completion.Task;
    }
}
