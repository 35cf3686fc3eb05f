using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Features.Offers;
using Skyline.Ui.Offers.Previews;
using Skyline.Ui.Unlocks;

namespace Skyline.Missions.Flow.Chain;

/// <summary>The screens after a campaign mission that has a complete screen.</summary>
public sealed class CampaignMissionActionsChain(
    ITriggerableActionsQueueController queue, IStarterPackOfferService starterPack, IGameFeaturesConfiguration features)
    : ICampaignMissionActionsChain
{
    private const TriggerableActionTriggerType Trigger = TriggerableActionTriggerType.CampaignMissionComplete;

    public Task Execute()
    {
        queue.ClearActions(Trigger);
        queue.RegisterAction<ShowMissionCompleteScreen>(Trigger);
        queue.RegisterAction<ShowPromoCharacterOfferPopup>(Trigger);
        queue.RegisterAction<ShowHeroUnlockScreen>(Trigger);
        queue.RegisterAction<TryShowMetaGameAfterCampaignMission>(Trigger);
        if (features.IsBlockingTutorialEnabled)
        {
            queue.RegisterAction<ShowUnlockFeatureScreen>(Trigger);
        }

        if (CanShowStarterPack())
        {
            queue.RegisterAction<ShowHyperCasualStarterPackPopup>(Trigger);
        }
        else
        {
            queue.RegisterAction<ShowOneTimeOfferPopup>(Trigger);
        }

        return queue.Trigger(Trigger);
    }

    private bool CanShowStarterPack()
    {
        if (!starterPack.IsAvailable())
        {
            starterPack.TryActivate();
        }

        return starterPack.IsAvailable() && !starterPack.Get().IsForciblyShown;
    }
}
