/*
 * Grants a district's next reward and passes the result on. Collect checks that a reward is due,
 * then either starts an ad with the granting as its callback or grants at once; both ways lead to
 * ObtainReward. There cash is added to the progression screen's CashCount, where it waits for the
 * popup to close, the grant is reported, and the notifier is given what to present.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Heroes;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Rewards.Ads;
using Skyline.Ui.Unlocks;

namespace Skyline.Ui.Progression.Rewards;

/// <summary>Collects a district's next reward, after an ad if it needs one, and presents what was granted.</summary>
public sealed class ProgressionRewardCollector(
    IWindowProvider windowProvider,
    IDistrictProgressionService progressionService,
    ICharacterProvider characterProvider,
    IDistrictProgressionCollectRewardNotifier notifier,
    CharacterSkinUnlockNotificationService skinNotifications,
    RewardedAdProcessingUiWrapper adWrapper)
{
    private const string AdPlacement = "Progression";

    public void Collect(DistrictProgression progression, ProcessingButtonViewModel watchAdButton)
    {
        if (!progression.CanCollectCurrentReward)
        {
            return;
        }

        if (progression.IsCurrentRewardNeededWatchAd)
        {
            adWrapper.Watch(watchAdButton, AdPlacement, () => ObtainReward(progression, isWatched: true), invokeFailAction: false);
        }
        else
        {
            ObtainReward(progression, isWatched: false);
        }
    }

    private void ObtainReward(DistrictProgression progression, bool isWatched)
    {
        // Read before collecting, because collecting moves the progression on and the label key of
        // this reward is still needed below.
        var reward = progressionService.GetCurrentReward(progression.DistrictId);
        if (reward.RewardContent!.Content is CharacterSkinProgressionRewardContent skin)
        {
            // Has to precede the grant, or the exception would come too late for a notification
            // raised by the collecting itself.
            skinNotifications.AddToException(skin.CharacterSkinId);
        }

        var granted = progressionService.CollectCurrentReward(progression.DistrictId);
        if (granted is ResourceContent { Resource: Cash cash })
        {
            // Adds rather than assigns, since several rewards can be collected before the popup
            // closes: 50 and then 70 leave 120 to fly.
            windowProvider.GetScreen<DistrictProgressionViewModel>().CashCount += cash.Amount;
        }

        Report(granted, isWatched);
        // Evaluated after collecting, so it describes the following reward; it is false both when
        // none can be collected and when the next one is free.
        var isNextRewardAds = progression.CanCollectCurrentReward && progression.IsCurrentRewardNeededWatchAd;
        notifier.Notify(granted, reward.LocalizedRewardLabelKey, isNextRewardAds, progression.DistrictId);
    }

    private void Report(IContent granted, bool isWatched)
    {
        // Cash and gadgets match no case and go unreported here, as does a skill or skin whose
        // owner is not found.
        switch (granted)
        {
            case SkillContent { SkillId: var skillId } when characterProvider.Find(skillId) is { } owner:
                Analytics.SkillUnlocked(
                    owner.Id, skillId, owner.Skills.Count, Analytics.SkillPurchaseScreenType.Progression, "", isWatched);
                break;
            case CharacterContent hero:
                Analytics.HeroUnlocked(hero.CharacterId);
                break;
            case CharacterSkinProgressionRewardContent { CharacterSkinId: var skinId } when characterProvider.Find(skinId) is { } owner:
                Analytics.SkinAvailable(owner.Id, skinId);
                break;
        }
    }
}
