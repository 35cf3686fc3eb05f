using System.Numerics;
using Skyline.App.Startup;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Gifts;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Play.Tests.Hud;
using Skyline.Play.Tests.Missions;
using Skyline.Presentation.Stands;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Gifts;
using Skyline.Ui.Heroes;
using Skyline.Ui.Heroes.Gadgets;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Progression.Announcements;
using Skyline.Ui.Progression.LevelUp;
using Skyline.Ui.Progression.Rewards;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Progression.Toast;
using Skyline.Ui.Unlocks;

namespace Skyline.Play.Tests.Progression;

public sealed class ProgressionScenarios
{
    private GameDriver _game = new();

    private static bool IsPaused => Runtime.Current.Clock.TimeScale == 0f;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    private DistrictProgressionViewModel Track => _game.Service<IScreenProvider>().GetModel<DistrictProgressionViewModel>();

    private bool IsBackInPlay => _game.HasControl && !IsPaused && !Runtime.Current.Ui.IsLocked;

    [Fact]
    public void A_first_level_leads_by_pad_from_the_toast_to_a_gadget_that_survives_a_restart()
    {
        object? firstRun = null;
        _game.Begin("first level")
            .Do("earn the first level", () => Earn(DistrictId.Business, 500))
            .Wait(1.3).Screenshot("track-toast")
            .Until("the track is announced", IsShown<UnlockBusinessProgressionView>)
            .Wait(0.8).Screenshot("track-business")
            .Tap(PadButton.South)
            .Expect("the track glides by with the input locked", () => IsShown<DistrictProgressionView>() && Runtime.Current.Ui.IsLocked)
            .Until("the glide is over", static () => !Runtime.Current.Ui.IsLocked)
            .Wait(0.2).Screenshot("track-first")
            .Tap(PadButton.South)
            .Wait(0.4).Screenshot("track-gadget")
            .Expect("the reward is shown", IsShown<DistrictProgressionCollectRewardView>)
            .Tap(PadButton.South)
            .Tap(PadButton.East)
            .Expect("play goes on", () => IsBackInPlay)
            .Until("the toast leaves", static () => !IsShown<DistrictProgressionExperienceNotificationView>())
            .Screenshot("track-hud")
            .Do("restart the game", () => firstRun = Restart())
            .Until("it plays again without a second announcement", () => HasRestarted(firstRun) && IsBackInPlay, within: 60)
            .Expect("the gadget was kept", () => _game.Service<IGadgetService>().IsGadgetObtained(new GadgetId("VelkarGadgetWebShot")))
            .Run();
    }

    [Fact]
    public void A_second_gain_follows_the_first_even_into_a_fight() => _game.Begin("two gains")
        .Do("earn some experience twice", () =>
        {
            _game.Teleport(_game.Position, Maths.Forward);
            Earn(DistrictId.Business, 100);
            Earn(DistrictId.Business, 250);
        })
        .Until("the first is shown", static () => Gain() == "+ 100")
        .Do("a gang attacks", () => _game.SpawnGang(_game.Position, ThugDefinition.Red, ThugDefinition.Red))
        .Until("the second follows", () => Gain() == "+ 150" && _game.Hero.State.InBattle.Value, within: 4.5)
        .Run();

    [Fact]
    public void A_second_gain_waits_until_the_results_have_gone() => _game.Begin("gains before results")
        .Do("earn some experience twice", () =>
        {
            Earn(DistrictId.Business, 100);
            Earn(DistrictId.Business, 250);
        })
        .Until("the first is shown", static () => Gain() == "+ 100")
        .Do("a mission ends", () => _game.Service<SignalBus>().Fire(new CampaignStateChangedSignal(BattleLoopState.Ended)))
        .Always("nothing covers its results", 6, static () => Gain() != "+ 150")
        .Do("the next one begins", () => _game.Service<SignalBus>().Fire(new CampaignStateChangedSignal(BattleLoopState.Started)))
        .Until("the second follows", static () => Gain() == "+ 150")
        .Run();

    [Fact]
    public void A_jump_of_somebody_who_still_runs_does_not_answer_the_window_of_a_new_level() => _game.Begin("level in a run")
        .Do("earn three levels in a run", () =>
        {
            OpenTracks();
            GameDriver.Press(Key.W);
            Earn(DistrictId.Business, 2000);
        })
        .Until("the level is announced", IsShown<DistrictProgressionLevelUpView>)
        .Wait(1.5).Tap(Key.Space)
        .Always("it waits", 0.3, IsShown<DistrictProgressionLevelUpView>)
        .Do("stop", () => GameDriver.Release(Key.W))
        .Wait(0.1).Tap(Key.Space)
        .Until("the track is shown", IsShown<DistrictProgressionView>)
        .Run();

    [Fact]
    public void A_stick_that_never_rests_locks_nobody_out_of_the_window() => _game.Begin("drifting stick")
        .Do("earn three levels", () =>
        {
            OpenTracks();
            Runtime.Current.Input.LeftStick = Vector2.UnitY * 0.5f;
            Earn(DistrictId.Business, 2000);
        })
        .Until("the level is announced", IsShown<DistrictProgressionLevelUpView>)
        .Wait(5).Tap(PadButton.South)
        .Until("the track is shown", IsShown<DistrictProgressionView>)
        .Run();

    [Fact]
    public void The_last_skill_that_is_left_is_not_announced_as_one_of_several() => _game.Begin("last skill")
        .Do("reach a random skill while two are left", () =>
        {
            OpenTracks();
            _game.Service<IInventoryService>().AddCash(new Cash(100000));
            var skills = _game.Service<ICharacterSkillService>();
            while (_game.Service<IDistrictProgressionService>().GetRandomSkills(3) is [var skill, _, _])
            {
                skills.Obtain(skill.Id);
            }

            Earn(DistrictId.Chinatown, 500);
        })
        .Until("the level is announced", IsShown<DistrictProgressionLevelUpView>)
        .Wait(0.8).Screenshot("skill-level-up-two")
        .Expect("one of them is given", static () => HudDriver.Shown<DistrictProgressionLevelUpView>()[0].ChoiceHint.IsActive)
        .Do("only one is left", () =>
        {
            _game.Service<ICharacterSkillService>().Obtain(_game.Service<IDistrictProgressionService>().GetRandomSkills(1)[0].Id);
            _game.Service<IDistrictProgressionLevelUpNotifier>().Notify(DistrictId.Chinatown);
        })
        .Wait(0.8).Screenshot("skill-level-up-one")
        .Expect("it is no choice", static () => !HudDriver.Shown<DistrictProgressionLevelUpView>()[0].ChoiceHint.IsActive)
        .Run();

    [Fact]
    [Trait("Length", "Long")]
    public void Every_reward_of_both_tracks_is_announced_and_collected_in_order()
    {
        var scenario = _game.Begin("whole tracks").Do("open both tracks", OpenTracks);
        foreach (var district in (DistrictId[])[DistrictId.Business, DistrictId.Chinatown])
        {
            scenario
                .Do("earn three levels", () => Earn(district, 2000))
                .Until("the level is announced", IsShown<DistrictProgressionLevelUpView>)
                .Wait(0.8).Screenshot($"level-up-{district}")
                .Tap(Key.Enter)
                .Until("the glide is over", static () => !Runtime.Current.Ui.IsLocked)
                .Wait(0.1).Screenshot($"track-{district}")
                .Click(() => Track.RewardsViewModel.Items[1].ViewTransform.Value!)
                .Do("a later reward waits its turn", () => Assert.Equal("1 2 2 3 3 3 3 3 3 3", States()))
                .Tap(Key.Escape)
                .Until("the toast leaves", () => IsBackInPlay && !IsShown<DistrictProgressionExperienceNotificationView>())
                .Do("earn the rest", () => Earn(district, 13000))
                .Until("the level is announced", IsShown<DistrictProgressionLevelUpView>)
                .Wait(0.8).Screenshot($"level-up-last-{district}")
                .Tap(Key.Enter)
                .Wait(0.6);
            for (var level = 1; level <= 10; level++)
            {
                scenario.Tap(Key.Enter).Wait(0.3).Screenshot($"collect-{district}-{level:00}");
            }

            scenario
                .Tap(Key.Enter)
                .Do("all is collected", () => Assert.Equal("4 4 4 4 4 4 4 4 4 4", States()))
                .Wait(0.4).Screenshot($"track-done-{district}")
                .Until("the counter has all the cash", () => _game.Service<IInventoryDecorator>().Cash.Value == Saved.Inventory.Cash.Amount)
                .Tap(Key.M)
                .Until("the toast leaves", () => IsBackInPlay && !IsShown<DistrictProgressionExperienceNotificationView>());
        }

        scenario.Run();
    }

    [Fact]
    public void A_reward_behind_a_bulletin_waits_for_its_end_and_a_hero_shows_alive()
    {
        _game = new GameDriver { PlaysCampaign = true };
        var quillon = new CharacterId("Quillon");
        _game.Begin("hero reward")
            .Do("reach a hero, with a bulletin before him", () =>
            {
                var levels = _game.Service<IDistrictProgressionConfigProvider>().Get(DistrictId.Business).Levels;
                levels[1].IsAdWatch = levels[2].IsHighlighted = true;
                levels[2].MainRewardContent = new ContentItem(new CharacterContent(quillon, 1), Rarity.Epic, false);
                OpenTracks();
                Earn(DistrictId.Business, 2000);
            })
            .Until("the level is announced", IsShown<DistrictProgressionLevelUpView>)
            .Wait(0.8).Screenshot("hero-level-up")
            .Tap(Key.Enter)
            .Until("the glide is over", static () => !Runtime.Current.Ui.IsLocked)
            .Wait(0.1).Screenshot("hero-track")
            .Tap(Key.Enter).Wait(0.3).Tap(Key.Enter).Wait(0.5).Tap(Key.Escape)
            .Expect("a bulletin that was left pays nothing", () => Track.CashCount == 0 && IsShown<DistrictProgressionCollectRewardView>())
            .Click(static () => HudDriver.Shown<DistrictProgressionCollectRewardView>()[0].NextButton)
            .Until("a watched one pays", () => Track.CashCount == 500)
            .Wait(0.3).Tap(Key.Enter)
            .Wait(0.5).Screenshot("hero-collected")
            .Expect("the hero has joined", () => _game.Service<ICharacterProvider>().Get(quillon).IsObtained)
            .Click(static () => HudDriver.Shown<DistrictProgressionCollectRewardView>()[0].EquipButton)
            .Expect("the hero screen shows him, and the cash", () => IsShown<SkillsScreenView>()
                && _game.Service<IInventoryDecorator>().Cash.Value == Saved.Inventory.Cash.Amount)
            .Wait(0.4).Tap(Key.Escape).Wait(0.5).Tap(Key.Escape)
            .Until("play goes on", () => IsBackInPlay)
            .Expect("his stand is gone", static () => !IsShown<ProgressionRewardUnitStand>())
            .Run();
    }

    [Fact]
    public void Announcements_at_the_start_can_be_answered_and_leave_no_lock_or_pause()
    {
        object? firstRun = null;
        var cash = 0;
        _game.Begin("announcements")
            .Do("return a day later, with an older game, at Chinatown's first mission", () =>
            {
                Saved.IsNewFeatureScreenShown = Saved.IsProgressionUnlockShownAfterMigration = false;
                Saved.PremiumSubscription!.DailyRewardTimer.StartTime -= TimeSpan.FromDays(1);
                Saved.CampaignProgress.CurrentLevel =
                    _game.Service<IDistrictProgressionConfigProvider>().Get(DistrictId.Chinatown).CampaignLevelRequiredForUnlock;
                _game.Service<IGameStateStorage>().Save(Saved);
                firstRun = Restart();
            })
            .Until("Chinatown is announced", () => HasRestarted(firstRun) && IsShown<UnlockChinatownProgressionView>(), within: 60)
            .Wait(0.5).Screenshot("news-chinatown-closed")
            .Wait(1.2).Screenshot("news-chinatown")
            .Tap(Key.Enter)
            .Until("its tab is unlocked", static () => !Runtime.Current.Ui.IsLocked)
            .Tap(Key.Enter)
            .Expect("the tab had the focus", () => Track.SelectedDistrictId.Value == DistrictId.Chinatown)
            .Wait(0.6).Tap(Key.Escape)
            .Until("the feature is presented", IsShown<NewFeatureUpdatePopupView>)
            .Wait(0.8).Screenshot("news-feature")
            .Tap(Key.Escape)
            .Until("the first track is announced", IsShown<UnlockBusinessProgressionView>)
            .Wait(0.8).Tap(Key.Enter).Wait(0.6).Tap(Key.Escape)
            .Until("the gift is offered", IsShown<PremiumSubscriptionDailyRewardView>)
            .Wait(0.8).Screenshot("news-gift")
            .Do("note the cash", () => cash = Saved.Inventory.Cash.Amount)
            .Tap(Key.Enter)
            .Screenshot("news-gift-taken")
            .Expect("it pays", () => Saved.Inventory.Cash.Amount == cash + 400)
            .Expect("only once", () => !_game.Service<IPremiumSubscriptionService>().CanClaimDailyReward())
            .Tap(Key.Escape)
            .Until("play begins", () => IsBackInPlay)
            .Do("restart the mission", () => _game.Service<SignalBus>().Fire(new MissionRestartSignal()))
            .Until("Chinatown is announced again", IsShown<UnlockChinatownProgressionView>)
            .Until("the cover opens in spite of the pause", static () => IsPaused && !IsShown<FadePopupView>())
            .Wait(0.8).Tap(Key.Enter)
            .Until("its tab is unlocked", static () => !Runtime.Current.Ui.IsLocked)
            .Tap(Key.Escape)
            .Until("play begins again", () => IsBackInPlay)
            .Run();
    }

    [Fact]
    public void Skins_earned_by_goals_are_announced_in_turn_and_cannot_be_skipped_at_once()
    {
        CharacterSkinId[] skins = [new("velkar_punk"), new("velkar_city"), new("velkar_cash")];
        _game.Begin("skin goals")
            .Do("meet two goals; another window presents the skin between them", () =>
            {
                _game.Service<CharacterSkinUnlockNotificationService>().AddToException(skins[1]);
                _game.Service<SignalBus>().Fire(new CharacterSkinUnlockedSignal(skins));
            })
            .Until("the first is announced", () => ShownSkin() is not null, within: 1)
            .Wait(0.5).Tap(Key.Enter).Screenshot("skin-goal")
            .Expect("an early press is ignored", () => ShownSkin() == skins[0])
            .Wait(1.5).Tap(Key.Enter)
            .Until("the other goal's skin follows", () => ShownSkin() == skins[2])
            .Wait(2).Tap(Key.Enter)
            .Expect("play goes on", () => IsBackInPlay)
            .Run();

        static string? ShownSkin() => HudDriver.Shown<UnlockSkinScreenView>().SingleOrDefault()?.ViewModel.SkinId.Value;
    }

    [Fact]
    public void A_skin_that_waited_for_a_cinematic_is_not_covered_by_the_returning_buttons()
    {
        var run = new MissionRun();
        _game = run.Game;
        run.Start("OffTheHook")
            .Until("the stunt plays", () => run.PlayUntil(_game.Hero.State.IsCinematicPlaying))
            .Wait(0.2)
            .Do("meet a goal", () => _game.Service<SignalBus>().Fire(new CharacterSkinUnlockedSignal([new("velkar_punk")])))
            .Until("it is announced", () => run.PlayUntil(IsShown<UnlockSkinScreenView>()), within: 30)
            .Always("it stands alone", 0.5, static () => !IsShown<InputPopupView>())
            .Run();
    }

    [Fact]
    public void Unlock_screens_lead_to_what_they_announce_and_back_to_play()
    {
        _game.Begin("unlock screens")
            .Do("announce a feature", () => Show<UnlockFeatureScreenViewModel>().LocalizedBodyTextKey.Value = "feature.heroes.body")
            .Wait(1.5).Tap(Key.Enter)
            .Expect("an early press is ignored", IsShown<UnlockFeatureScreenView>)
            .Wait(0.5).Tap(Key.Space)
            .Expect("play goes on", () => IsBackInPlay)
            .Do("announce a skill", () => Show<UnlockSkillScreenViewModel>().SkillId.Value = "VelkarWebZip")
            .Wait(0.8).Tap(Key.Enter)
            .Expect("its tree is shown", () => Tab() == TabButtonView.TabType.Skills)
            .Wait(0.3).Tap(Key.Escape)
            .Expect("Back only closed the skill's details", IsShown<SkillsScreenView>)
            .Wait(0.3).Tap(Key.Escape)
            .Expect("play goes on", () => IsBackInPlay)
            .Do("announce a gadget", () =>
            {
                _game.Service<IGadgetService>().AddGadget(new GadgetId("VelkarGadgetWebShot"));
                Show<UnlockGadgetScreenViewModel>().GadgetId.Value = "VelkarGadgetWebShot";
            })
            .Wait(0.8).Tap(Key.Enter)
            .Expect("it is selected among the gadgets", () => Tab() == TabButtonView.TabType.Gadgets
                && _game.Service<IViewGadgetSelectionProvider>().SelectedGadgetId == "VelkarGadgetWebShot")
            .Wait(0.3).Tap(Key.Escape)
            .Expect("play goes on", () => IsBackInPlay)
            .Run();

        T Show<T>()
            where T : class, IScreenViewModelBase => _game.Service<IUINavigator>().Show<T>();

        static TabButtonView.TabType Tab() => HudDriver.Shown<SkillsScreenView>().Single().ViewModel.CurrentTabType.Value;
    }

    private static bool IsShown<T>()
        where T : Component => HudDriver.Shown<T>().Length > 0;

    private string States() => string.Join(' ', Track.RewardsViewModel.Items.Select(static cell => (int)cell.RewardState.Value));

    private IGameStateStorage Restart()
    {
        var storage = _game.Service<IGameStateStorage>();
        _game.Service<IGameHost>().Restart();
        return storage;
    }

    private bool HasRestarted(object? firstRun) => _game.Service<IGameStateStorage>() != firstRun;

    private static string Gain() =>
        HudDriver.Shown<DistrictProgressionExperienceNotificationView>() is [{ GainText.Text: var text }] ? text : "";

    private void OpenTracks()
    {
        foreach (var progression in _game.Service<IDistrictProgressionProvider>().GetAllProgressions())
        {
            _game.Service<IDistrictProgressionConfigProvider>().Get(progression.DistrictId).CampaignLevelRequiredForUnlock = 1;
        }
    }

    private void Earn(DistrictId districtId, int total)
    {
        var state = Saved.DistrictProgressionSet.Districts.Single(district => district.DistrictId == districtId);
        (var before, state.Experience) = (state.Experience, total);
        _game.Service<SignalBus>().Fire(
            new DistrictProgressionExperienceChangedSignal(districtId, before, total, new ProgressionCounterId("ChestProgressionCounter")));
    }
}
