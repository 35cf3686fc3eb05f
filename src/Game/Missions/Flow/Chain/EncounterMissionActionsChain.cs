using Skyline.Guidance.Actions;

namespace Skyline.Missions.Flow.Chain;

/// <inheritdoc cref="IEncounterMissionActionsChain"/>
public sealed class EncounterMissionActionsChain(ITriggerableActionsQueueController queue) : IEncounterMissionActionsChain
{
    private const TriggerableActionTriggerType Trigger = TriggerableActionTriggerType.EncounterMissionComplete;

    public Task Execute()
    {
        queue.ClearActions(Trigger);
        queue.RegisterAction<ShowHeroUnlockScreen>(Trigger);
        queue.RegisterAction<TryShowMetaGameAfterEncounterMission>(Trigger);
        return queue.Trigger(Trigger);
    }
}
