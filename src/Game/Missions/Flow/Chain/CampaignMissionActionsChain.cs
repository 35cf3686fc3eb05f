using Skyline.Guidance.Actions;

namespace Skyline.Missions.Flow.Chain;

/// <summary>The screens after a campaign mission that has a complete screen.</summary>
public sealed class CampaignMissionActionsChain(ITriggerableActionsQueueController queue) : ICampaignMissionActionsChain
{
    private const TriggerableActionTriggerType Trigger = TriggerableActionTriggerType.CampaignMissionComplete;

    public Task Execute()
    {
        queue.ClearActions(Trigger);
        queue.RegisterAction<ShowMissionCompleteScreen>(Trigger);
        queue.RegisterAction<ShowHeroUnlockScreen>(Trigger);
        queue.RegisterAction<TryShowMetaGameAfterCampaignMission>(Trigger);
        return queue.Trigger(Trigger);
    }
}
