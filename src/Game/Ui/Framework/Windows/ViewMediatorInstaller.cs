using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Stands;
using Skyline.Services.Reporting;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Heroes;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Interactions;
using Skyline.Ui.Hud.LootBoxes;
using Skyline.Ui.Hud.Messages;
using Skyline.Ui.Hud.Missions;
using Skyline.Ui.Hud.QuickTimeEvents;
using Skyline.Ui.Hud.Respawn;
using Skyline.Ui.Hud.Squad;
using Skyline.Ui.Hud.Vignette;
using Skyline.Ui.Offers;
using Skyline.Ui.Rewards.Cases;
using Skyline.Ui.Rewards.Daily;
using Skyline.Ui.Rewards.HeroUnlock;
using Skyline.Ui.Rewards.InstantMoney;
using Skyline.Ui.Rewards.Results;
using Skyline.Ui.Rewards.SkillChoice;
using Skyline.Ui.Settings;
using Skyline.Ui.Settings.Cameras;
using Skyline.Ui.Settings.Languages;
using Skyline.Ui.Shop;
using Skyline.Ui.SideMissions;
using Skyline.Ui.Tutorials;

namespace Skyline.Ui.Framework.Windows;

/// <summary>Binds the mediators of all windows; they start in this order.</summary>
public sealed class ViewMediatorInstaller : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        TechFunnelLogger.WriteEvent("ViewMediatorInstaller.Begin");
        bindings.Bind<LoadingScreenViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<CinematicFadePopupMediator>().AsInterfacesAndSelf();
        bindings.Bind<SettingsPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<TogglesPresenter>().AsSelf();
        bindings.Bind<LanguagesPresenter>().AsSelf();
        bindings.Bind<MissionRestartReporter>().AsSelf();
        bindings.Bind<CameraSettingsPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<TutorialPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<HeroSquadViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<PlayerStatusPresenter>().AsSelf();
        bindings.Bind<ProgressionButtonPresenter>().AsSelf();
        bindings.Bind<BattleScreenViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<HudWindows>().AsInterfacesAndSelf();
        bindings.Bind<CashPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<CashShopPopupViewMediator>().AsInterfacesAndSelf();
        bindings.BindHeroScreen();
        bindings.BindOffers();
        bindings.Bind<ProgressionRewardUnitStandFactory>().AsInterfacesAndSelf();
        bindings.Bind<TimerPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<RespawnViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<CombatMessagesViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<ComboMeterPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<HealthBarSetViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<InputPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<InstantMoneyViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<LevelRewardsSkillsViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<LevelRewardsCasesViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<LevelRewardsHeroUnlockViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<MissionCompleteMediator>().AsInterfacesAndSelf();
        bindings.Bind<DailyRewardsViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<IndicatorsPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<FadePopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<DeliveryProgressViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<DefendObjectMissionPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<VignettePopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<QuickTimeEventsPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<SideMissionSelectionViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<EmptyScreenMediator>().AsInterfacesAndSelf();
        bindings.Bind<LootBoxPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<InteractionsPopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<ConversationScreenViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<DialoguePopupViewMediator>().AsInterfacesAndSelf();
        bindings.Bind<MissionsJournalPopupViewMediator>().AsInterfacesAndSelf();
        TechFunnelLogger.WriteEvent("ViewMediatorInstaller.End");
    }
}
