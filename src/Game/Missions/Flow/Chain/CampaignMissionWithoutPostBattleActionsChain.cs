using Skyline.Guidance.Actions;

namespace Skyline.Missions.Flow.Chain;

/// <summary>Follows a campaign mission without a complete screen: drops the queued actions and shows nothing.</summary>
public sealed class CampaignMissionWithoutPostBattleActionsChain(ITriggerableActionsQueueController queue) : ICampaignMissionActionsChain
{
    public Task Execute()
    {
        queue.ClearActions(TriggerableActionTriggerType.CampaignMissionComplete);
        return queue.Trigger(TriggerableActionTriggerType.CampaignMissionComplete);
    }
}
