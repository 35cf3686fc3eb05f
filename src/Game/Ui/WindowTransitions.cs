using Skyline.Ui.Dialogue;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Gifts;
using Skyline.Ui.Heroes;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Indicators;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Hud.Interactions;
using Skyline.Ui.Hud.LootBoxes;
using Skyline.Ui.Hud.Messages;
using Skyline.Ui.Hud.Missions;
using Skyline.Ui.Hud.Vignette;
using Skyline.Ui.Progression.LevelUp;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Progression.Toast;
using Skyline.Ui.Rewards.Cases;
using Skyline.Ui.Rewards.Daily;
using Skyline.Ui.Rewards.HeroUnlock;
using Skyline.Ui.Rewards.InstantMoney;
using Skyline.Ui.Rewards.Results;
using Skyline.Ui.Rewards.SkillChoice;
using Skyline.Ui.Settings;
using Skyline.Ui.Shop;
using Skyline.Ui.Tutorials;
using Skyline.Ui.Unlocks;

namespace Skyline.Ui;

/// <summary>The navigator's table of which popups open and close when the player moves between windows.</summary>
public static class WindowTransitions
{
    public static NavigatorConfig Create() => new(
        [typeof(LoadingPopupViewModel), typeof(FadePopupViewModel)],
        [
            Row<BattleScreenViewModel, MissionCompleteViewModel>(CloseHudExceptRadio()),
            Row<MissionCompleteViewModel, LevelRewardsHeroUnlockViewModel>(Hide<DialoguePopupViewModel>()),
            Row<MissionCompleteViewModel, LevelRewardsSkillsViewModel>([Hide<DialoguePopupViewModel>(), .. OpenRewards()]),
            Row<MissionCompleteViewModel, LevelRewardsCasesViewModel>([Hide<DialoguePopupViewModel>(), .. OpenRewards()]),
            Row<LevelRewardsHeroUnlockViewModel, LevelRewardsSkillsViewModel>(OpenRewards()),
            Row<LevelRewardsHeroUnlockViewModel, LevelRewardsCasesViewModel>(OpenRewards()),
            Row<BattleScreenViewModel, LevelRewardsSkillsViewModel>([.. CloseHud(), .. OpenRewards()]),
            Row<BattleScreenViewModel, LevelRewardsCasesViewModel>([.. CloseHud(), .. OpenRewards()]),
            Row<BattleScreenViewModel, LevelRewardsHeroUnlockViewModel>([.. CloseHud(), .. OpenRewards()]),
            Row<LevelRewardsCasesViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<LevelRewardsSkillsViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<LevelRewardsHeroUnlockViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<MissionCompleteViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<BattleScreenViewModel, DailyRewardsViewModel>([.. CloseHud(), Show<CashPopupViewModel>()]),
            Row<DailyRewardsViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<BattleScreenViewModel, SettingsPopupViewModel>([.. CloseHud(), Hide<TutorialPopupViewModel>()]),
            Row<SettingsPopupViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<BattleScreenViewModel, DistrictProgressionViewModel>(CloseHud()),
            Row<LoadingPopupViewModel, DistrictProgressionViewModel>(CloseHud()),
            Row<DistrictProgressionViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<DistrictProgressionViewModel, SkillsScreenViewModel>(Show<CashPopupViewModel>()),
            Row<SkillsScreenViewModel, DistrictProgressionViewModel>(Hide<CashPopupViewModel>()),
            Row<LevelRewardsHeroUnlockViewModel, UnlockFeatureScreenViewModel>(Hide<CashPopupViewModel>(), Show<TutorialPopupViewModel>()),
            Row<LevelRewardsSkillsViewModel, UnlockFeatureScreenViewModel>(Hide<CashPopupViewModel>(), Show<TutorialPopupViewModel>()),
            Row<LevelRewardsCasesViewModel, UnlockFeatureScreenViewModel>(Hide<CashPopupViewModel>(), Show<TutorialPopupViewModel>()),
            Row<LevelRewardsSkillsViewModel, EmptyScreenViewModel>(Hide<CashPopupViewModel>()),
            Row<LevelRewardsCasesViewModel, EmptyScreenViewModel>(Hide<CashPopupViewModel>()),
            Row<DistrictProgressionViewModel, EmptyScreenViewModel>(Hide<CashPopupViewModel>()),
            .. Interlude<DistrictProgressionLevelUpViewModel>(),
            .. Interlude<UnlockSkinScreenViewModel>(),
            .. Interlude<UnlockFeatureScreenViewModel>(),
            .. Interlude<UnlockSkillScreenViewModel>(),
            .. Interlude<UnlockGadgetScreenViewModel>(),
            .. Interlude<PremiumSubscriptionDailyRewardViewModel>(),
            Row<LoadingPopupViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<FadePopupViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<BattleScreenViewModel, FadePopupViewModel>([.. CloseHud(), Hide<TutorialPopupViewModel>()]),
            Row<BattleScreenViewModel, SkillsScreenViewModel>([.. CloseHud(), Show<CashPopupViewModel>()]),
            Row<SkillsScreenViewModel, BattleScreenViewModel>(ReturnToHud()),
            Row<BattleScreenViewModel, EmptyScreenViewModel>(CloseHud()),
            Row<EmptyScreenViewModel, BattleScreenViewModel>(ReturnToHud()),
        ]);

    private static ITransitionAction[] CloseHud() => [Hide<DialoguePopupViewModel>(), .. CloseHudExceptRadio()];

    /// <summary>Leaves the radio open, so that a message about a mission's end can be read until the next window closes it.</summary>
    private static ITransitionAction[] CloseHudExceptRadio() => SwitchHud(WindowActionType.Hide);

    private static ITransitionAction[] ReturnToHud() =>
    [
        Hide<CashPopupViewModel>(), Show<DialoguePopupViewModel>(), Show<TutorialPopupViewModel>(), .. SwitchHud(WindowActionType.Show),
    ];

    /// <summary>The popups that close with the HUD and come back with it.</summary>
    private static ITransitionAction[] SwitchHud(WindowActionType action) =>
    [
        new PopupTransitionAction<CombatMessagesViewModel>(action),
        new PopupTransitionAction<MissionsJournalPopupViewModel>(action),
        new PopupTransitionAction<InputPopupViewModel>(action),
        new PopupTransitionAction<LootBoxPopupViewModel>(action),
        new PopupTransitionAction<InteractionsPopupViewModel>(action),
        new PopupTransitionAction<HealthBarSetPopupViewModel>(action),
        new PopupTransitionAction<ComboMeterPopupViewModel>(action),
        new PopupTransitionAction<VignettePopupViewModel>(action),
        new PopupTransitionAction<IndicatorsPopupViewModel>(action),
        new PopupTransitionAction<DeliveryProgressViewModel>(action),
        new PopupTransitionAction<TimerPopupViewModel>(action),
        new PopupTransitionAction<DistrictProgressionExperienceNotificationViewModel>(action),
        new PopupTransitionAction<DefendObjectMissionPopupViewModel>(action),
        new PopupTransitionAction<InstantMoneyViewModel>(action),
    ];

    private static ITransitionAction[] OpenRewards() => [Show<CashPopupViewModel>(), Show<TutorialPopupViewModel>()];

    /// <summary>The way from play to a window and back.</summary>
    private static TransitionRow[] Interlude<T>() =>
        [Row<BattleScreenViewModel, T>(CloseHud()), Row<T, BattleScreenViewModel>(ReturnToHud())];

    private static TransitionRow Row<TFrom, TTo>(params ITransitionAction[] actions) =>
        new(new WindowTransition(typeof(TFrom), typeof(TTo)), actions);

    private static PopupTransitionAction<T> Show<T>() where T : class, IPopupViewModelBase => new(WindowActionType.Show);

    private static PopupTransitionAction<T> Hide<T>() where T : class, IPopupViewModelBase => new(WindowActionType.Hide);
}
