using Skyline.Guidance.PostMission;
using Skyline.Missions.Flow.Side;

namespace Skyline.Guidance.Actions;

/// <summary>Shows the reward screen of the side mission that has just been won.</summary>
public sealed class TryShowMetaGameAfterSideMission(ISideMissionInfoProvider missionInfoProvider, IMetaGames metaGames)
    : ITriggerableAction
{
    public int Priority => 0;

    public Task Trigger()
    {
        var completion = new TaskCompletionSource();
        metaGames.TryShowSideMeta(missionInfoProvider.CurrentMissionInfo!.CompleteScreenType, completion.SetResult);
        return completion.Task;
    }
}
