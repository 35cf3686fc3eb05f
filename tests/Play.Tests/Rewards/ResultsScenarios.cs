using Skyline.Configuration;
using Skyline.Content.Missions.Campaign;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Localization;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Skills;
using Skyline.Missions.Flow;
using Skyline.Services.Scenes;
using Skyline.TestSupport;
using Skyline.Ui.Dialogue;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Hud;
using Skyline.Ui.Offers.Previews;
using Skyline.Ui.Progression.LevelUp;
using Skyline.Ui.Progression.Rewards;
using Skyline.Ui.Rewards.Cases;
using Skyline.Ui.Rewards.HeroUnlock;
using Skyline.Ui.Rewards.Results;
using Skyline.Ui.Rewards.SkillChoice;
using Skyline.Ui.Shop;
using Skyline.Units.Player;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Rewards;

public sealed class ResultsScenarios
{
    private static readonly CharacterId Quillon = new("Quillon");

    private readonly GameDriver _game = new() { PlaysCampaign = true };
    private int _cash;

    private static LevelRewardsHeroUnlockView Unlock => Shown<LevelRewardsHeroUnlockView>().Single();

    private static LevelRewardsSkillsView Skills => Shown<LevelRewardsSkillsView>().Single();

    private static LevelRewardsCaseView[] Cases => [.. Shown<LevelRewardsCaseView>().OrderBy(static view => view.Object.SiblingIndex)];

    private static string Counter => Shown<CashPopupView>().Single().CashLabel.Text;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    private int Cash => Saved.Inventory.Cash.Amount;

    private CampaignProgress Progress => _game.Service<ICampaignProgressProvider>().Get();

    private int Reward => Progress.GetLastRegularResourceReward<Cash>().Amount;

    private int Parts => _game.Service<IInventoryService>().GetCharacterParts(Quillon).Amount;

    [Fact]
    public void By_mouse_the_boost_the_hero_the_multiplier_and_the_skills_are_each_given_once() => Win(CompleteScreenType.Skills, parts: 50)
        .Until("the banner shows", static () => Shown<MissionCompleteView>().Length == 1).Wait(0.8)
        .Screenshot("results-banner")
        .Expect("the radio can be heard out", static () => Shown<DialoguePopupView>().Length == 1)
        .Until("the boost is offered", static () => Shown<LevelRewardsHeroUnlockView>().Length == 1)
        .Expect("the radio is off", static () => Shown<DialoguePopupView>().Length == 0).Wait(1.8)
        .Screenshot("results-parts")
        .Click(() => Unlock.BoostButton).Tap(Key.Escape)
        .Expect("a bulletin that is left gives nothing, and closes nothing else", () => Parts == 84 && Unlock.BoostButton.IsRunning)
        .Click(() => Unlock.BoostButton)
        .Until("the boost completes the parts", () => Parts == 104).Wait(1.7)
        .Screenshot("results-hire")
        .Click(() => Unlock.HireButton).Wait(0.9)
        .Expect("the hero has joined", () => _game.Service<IHeroesSquadService>().Members.Count == 2 && Parts == 4)
        .Screenshot("results-skills")
        .Expect("no skill on offer is greyed out", static () =>
            Shown<SkillIconView>() is { Length: 2 } icons && icons.All(static icon => icon.SkillIcon.Color.A == 1f))
        .Click(() => Skills.WatchAdButton)
        .Until("the reward is doubled, once", () => Cash == _cash + 2 * Reward && !Skills.WatchAdButton.IsRunning)
        .Until("the counter has caught up", () => Counter == $"{Cash}", within: 3)
        .Do("count the cash", () => _cash = Cash)
        .Click(() => Card(forAd: true).WatchAdButton)
        .Until("one skill came for nothing", () => IsLearned(Card(forAd: true)) && Cash == _cash)
        .Click(() => Card(forAd: false).UnlockButton).Wait(0.4)
        .Expect("the other was paid for", () =>
            IsLearned(Card(forAd: false)) && Cash == _cash - Card(forAd: false).ViewModel.Price.Value && Counter == $"{Cash}")
        .Screenshot("results-learned")
        .Click(() => Skills.CloseButton)
        .Until("the next mission starts", () => _game.HasControl && Shown<CashPopupView>().Length == 0, within: 2)
        .Run();

    [Fact]
    public void Cases_pay_in_the_order_of_opening_and_only_the_first_is_free() => Win(CompleteScreenType.Cases, parts: 0)
        .Until("the parts are shown", static () => Shown<LevelRewardsHeroUnlockView>().Length == 1).Wait(0.8)
        .Tap(Key.Escape).Wait(0.6).Tap(Key.Escape)
        .Expect("the free case can't be skipped", static () => Cases.Length > 1)
        .Wait(2)
        .Expect("its prize isn't counted yet", () => Counter == $"{_cash + Reward}")
        .Screenshot("results-cases")
        .Click(static () => Cases[^1].OpenButton).Wait(0.3)
        .Screenshot("results-case-open")
        .Click(static () => Cases[^1])
        .Expect("the last case held the first prize, once", () => Cash == _cash + Reward + Prize(0))
        .Click(static () => Cases[0].OpenButton).Tap(PadButton.East).Wait(1)
        .Expect("a bulletin that is left opens nothing", () => Cash == _cash + Reward + Prize(0))
        .Click(static () => Cases[0].OpenButton)
        .Until("the second prize is paid", () => Cash == _cash + Reward + Prize(0) + Prize(1))
        .Tap(Key.Escape)
        .Expect("leaving in the middle of the count loses nothing", () => _game.Service<IInventoryDecorator>().Cash.Value == Cash)
        .Until("the starter pack is offered", static () => Shown<StarterPackHyperCasualView>().Length == 1).Wait(1)
        .Tap(Key.Escape)
        .Until("the next mission starts", () => _game.HasControl, within: 2)
        .Run();

    [Fact]
    public void A_mission_without_results_leaves_its_cash_on_the_hero_screen_and_its_last_words_behind()
    {
        var stunt = CampaignRoster.LevelOf("WashingDay");
        var isNextBegun = false;
        _game.Starting = () => _game.Service<SignalBus>().Subscribe<SceneLoadedSignal>(() => Saved.CampaignProgress.CurrentLevel = stunt);
        _game.Load("a mission without results")
            .Do("win", () =>
            {
                _cash = Cash;
                var signals = _game.Service<SignalBus>();
                signals.Subscribe<CampaignStateChangedSignal>(signal => isNextBegun = signal.State == BattleLoopState.Started);
                signals.Fire(new WalkieTalkieMessageSignal(null, new LocalizedFrase { DefaultStr = "Goodbye" }, Duration: 60f));
                signals.Fire(new CompleteCampaignLevelCheatSignal());
            })
            .Until("the next mission begins", () => isNextBegun && Shown<DialoguePopupView>().Length == 1, within: 40)
            .Expect("the radio is silent", static () => !Shown<DialoguePopupView>().Single().Panel.Object.IsActive)
            .Until("it is played", () => Saved.CampaignProgress.CurrentLevel > stunt && _game.HasControl)
            .Wait(1).Tap(Key.Tab).Wait(0.5)
            .Expect("the counter shows all of the cash", () => Cash > _cash && Counter == $"{Cash}")
            .Run();
    }

    [Fact]
    public void Who_hurries_with_one_key_is_through_the_longest_chain_in_ten_seconds()
    {
        var (frame, flashes) = (0, 0);
        Win(CompleteScreenType.Cases, parts: 90)
            .Do("watch the picture", () =>
            {
                var (runtime, missions) = (Runtime.Current, _game.Service<ICurrentMissionInfoProvider>());
                runtime.On(FramePhase.Rendering, () => flashes +=
                    missions.CurrentMissionInfo is null && !runtime.Ui.HidesWorld && runtime.Rendering.UndrawnFrame != runtime.Clock.Frame ? 1 : 0);
            })
            .Until("the next mission starts", () =>
            {
                Runtime.Current.Input.Set(Key.Enter, ++frame % 12 < 6);
                return _game.HasControl;
            }, within: 10)
            .Expect("the old place didn't flash up after the results", () => flashes == 0)
            .Expect("he got the hero and the free case", () =>
                _game.Service<IHeroesSquadService>().Members.Count == 2 && Cash == _cash + Reward + Prize(0))
            .Run();
    }

    [Fact]
    public void A_skill_that_is_too_dear_opens_the_shop_whose_chest_pays_into_the_same_counter() => Win(CompleteScreenType.Skills, parts: 0)
        .Do("speak Russian", () => _game.Service<LanguageController>().SetLanguage(SystemLanguage.Russian))
        .Until("the parts are shown", static () => Shown<LevelRewardsHeroUnlockView>().Length == 1).Wait(1.8)
        .Screenshot("results-parts-ru")
        .Tap(PadButton.East).Wait(2)
        .Screenshot("results-skills-ru")
        .Do("spend all cash", () => _game.Service<IInventoryService>().GetCash().Subtract(new Cash(Cash)))
        .Click(() => Card(forAd: false).UnlockButton).Wait(0.4)
        .Screenshot("results-shop-ru")
        .Tap(Key.Escape)
        .Expect("only the shop has closed", () => Shown<CashShopPopupView>().Length == 0 && !IsLearned(Card(forAd: false)))
        .Click(() => Card(forAd: false).UnlockButton).Wait(0.4).Tap(PadButton.South).Wait(1)
        .Screenshot("bulletin-ru")
        .Until("the chest's cash is counted", () => Cash == 250 && Counter == "250", within: 8)
        .Tap(PadButton.East)
        .Until("the next mission starts", () => _game.HasControl && Runtime.Current.Clock.TimeScale == 1f, within: 2)
        .Run();

    [Fact]
    public void A_level_that_the_mission_has_earned_is_announced_once_the_hero_is_free_again() =>
        Win(CompleteScreenType.Skills, parts: 0, experience: 700)
            .Until("the parts are shown", static () => Shown<LevelRewardsHeroUnlockView>().Length == 1).Wait(0.8)
            .Tap(Key.Escape).Wait(0.8)
            .Click(static () => Skills.CloseButton)
            .Until("the next mission starts", () => _game.HasControl, within: 4)
            .Until("the level is announced", static () => Shown<DistrictProgressionLevelUpView>().Length == 1)
            .Wait(0.8).Screenshot("results-level")
            .Tap(Key.Enter).Wait(1)
            .Expect("nothing is collected for him", () => Cash == _cash + Reward
                && Shown<DistrictProgressionCollectRewardView>().Length == 0)
            .Tap(Key.Escape)
            .Until("the mission goes on", () => _game.HasControl)
            .Run();

    private static LevelRewardsSkillView Card(bool forAd) =>
        Shown<LevelRewardsSkillView>().Single(view => view.ViewModel.IsAdRewardButtonEnabled.Value == forAd);

    private bool IsLearned(LevelRewardsSkillView card) => _game.Service<ICharacterSkillService>().IsObtained(card.ViewModel.SkillId);

    private int Prize(int index) => FinishedMission.CashIn(Progress.LastCasesReward[index].Content);

    /// <summary>
    /// Wins the first mission, which ends with this reward screen and gives parts of the next hero. The starter pack is due after cases.
    /// </summary>
    private Scenario Win(CompleteScreenType screen, int parts, int experience = 1000)
    {
        var missions = CampaignRoster.Create().SelectMany(static chain => chain.Missions).ToList();
        var level = missions.FindIndex(2, mission => mission.RewardScreen == screen) + 1;
        _game.Starting = () =>
        {
            _game.Service<IConfigProviderService>().Get<GameConfig>()!.StarterPackOffer.AvailableOnLevel =
                screen == CompleteScreenType.Cases ? level + 1 : int.MaxValue;
            _game.Service<SignalBus>().Subscribe<SceneLoadedSignal>(() => Saved.CampaignProgress.CurrentLevel = level);
        };
        return _game.Begin($"{screen} after level {level}").Do("win", () =>
        {
            _game.Service<IInventoryService>().AddCharacterParts(new CharacterParts(Quillon, parts));
            var district = Saved.DistrictProgressionSet.Districts.Single(static each => each.DistrictId == DistrictId.Business);
            district.Experience = experience;
            district.ProgressionScreenShown = true;
            _cash = Cash;
            _game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal());
        });
    }
}
