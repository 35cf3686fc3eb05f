using Skyline.Guidance.Actions;

namespace Skyline.Missions.Flow.Chain;

/// <inheritdoc cref="ISideMissionActionsChain"/>
public sealed class SideMissionActionsChain(ITriggerableActionsQueueController queue) : ISideMissionActionsChain
{
    private const TriggerableActionTriggerType Success = TriggerableActionTriggerType.SideMissionComplete;
    private const TriggerableActionTriggerType Fail = TriggerableActionTriggerType.SideMissionFail;

    public Task ExecuteSuccess()
    {
        queue.ClearActions(Success);
        queue.RegisterAction<ShowSideMissionCompleteScreen>(Success);
        queue.RegisterAction<ShowHeroUnlockScreen>(Success);
        queue.RegisterAction<TryShowMetaGameAfterSideMission>(Success);
        return queue.Trigger(Success);
    }

    public Task ExecuteFail()
    {
        queue.ClearActions(Fail);
        queue.RegisterAction<ShowSideMissionCompleteScreen>(Fail);
        return queue.Trigger(Fail);
    }
}
