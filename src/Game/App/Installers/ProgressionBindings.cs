using Skyline.Engine.Core.Injection;
using Skyline.Guidance.Actions;
using Skyline.Metagame.Features.Gifts;
using Skyline.Ui.Gifts;
using Skyline.Ui.Progression;
using Skyline.Ui.Progression.Announcements;
using Skyline.Ui.Progression.Header;
using Skyline.Ui.Progression.LevelUp;
using Skyline.Ui.Progression.Rewards;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Progression.Summary;
using Skyline.Ui.Progression.Toast;
using Skyline.Ui.Progression.Track;
using Skyline.Ui.Unlocks;

namespace Skyline.App.Installers;

/// <summary>Binds the windows of district progression, the unlock screens and the daily gift.</summary>
internal static class ProgressionBindings
{
    public static void BindProgressionWindows(this Bindings bindings)
    {
        bindings.Bind<CashFlight>().AsSelf();
        bindings.Bind<HeroScreenLinks>().AsSelf();
        BindTrack(bindings);
        BindAnnouncements(bindings);

        bindings.Bind<CharacterSkinUnlockNotificationService>().AsInterfacesAndSelf();
        bindings.Bind<UnlockSkinViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<UnlockFeatureViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<UnlockSkillViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<UnlockGadgetViewMediator>().AsInterfacesAndSelf();

        bindings.Bind<PremiumSubscriptionService>().AsInterfaces();
        bindings.Bind<GiftButtonPresenter>().AsSelf();
        bindings.Bind<PremiumSubscriptionDailyRewardViewMediator>().AsInterfacesAndSelf();
        bindings.BindInstance(StandingAction.Of<ShowPremiumSubscriptionDailyRewardsPopup>(TriggerableActionTriggerType.GameLoaded))
            .AsSelf();
    }

    private static void BindTrack(Bindings bindings)
    {
        bindings.Bind<RewardModels>().AsSelf();
        bindings.Bind<ProgressionRewardCollector>().AsSelf();
        bindings.Bind<DistrictHeaderPresenter>().AsSelf();
        bindings.Bind<DistrictSummaryPresenter>().AsSelf();
        bindings.Bind<RewardTrackPresenter>().AsSelf();
        bindings.Bind<DistrictProgressionAnalyticsHandler>().AsInterfaces();
        bindings.Bind<IDistrictProgressionCollectRewardNotifier, DistrictProgressionCollectRewardNotifier>();
        bindings.Bind<IDistrictProgressionLevelUpNotifier, DistrictProgressionLevelUpNotifier>();
        bindings.Bind<DistrictProgressionViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<DistrictProgressionCollectRewardViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<DistrictProgressionLevelUpViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<ProgressionExperienceNotificationViewMediator>().AsInterfacesAndSelf();
    }

    private static void BindAnnouncements(Bindings bindings)
    {
        bindings.Bind<AnnouncementPresenter>().AsSelf();
        bindings.Bind<NewFeatureUpdatePopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<UnlockBusinessProgressionViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<UnlockChinatownProgressionViewMediator>().AsInterfacesAndSelf();
        bindings.BindInstance(StandingAction.Of<ShowNewFeatureUpdatePopup>(TriggerableActionTriggerType.GameLoaded)).AsSelf();
        bindings.BindInstance(StandingAction.Of<ShowProgressionUnlockPopup>(TriggerableActionTriggerType.GameLoaded)).AsSelf();
        bindings.BindInstance(StandingAction.Of<ShowChinatownDistrictUnlockPopup>(TriggerableActionTriggerType.CampaignMissionStart))
            .AsSelf();
    }
}
