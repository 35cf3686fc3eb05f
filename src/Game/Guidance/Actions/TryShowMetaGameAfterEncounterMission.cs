/*
 * Passes the current encounter's complete-screen type to metaGames and wraps the callback in a
 * task, which ends when SetResult is called.
 */
using Skyline.Guidance.PostMission;
using Skyline.Missions.Flow.Encounters;

namespace Skyline.Guidance.Actions;

/// <summary>Shows the reward screen of the encounter that was just completed.</summary>
public sealed class TryShowMetaGameAfterEncounterMission(IEncounterMissionInfoProvider missionInfoProvider, IMetaGames metaGames)
    : ITriggerableAction
{
    public int Priority => 0;

    public Task Trigger()
    {
        var completion = new TaskCompletionSource();
        // CurrentMissionInfo must still be set when the trigger fires; null throws here.
        metaGames.TryShowEncounterMeta(missionInfoProvider.CurrentMissionInfo!.CompleteScreenType, completion.SetResult);
        return completion.Task;
    }
}
