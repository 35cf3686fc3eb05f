using System.Numerics;
using Skyline.App.Startup;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Actions;
using Skyline.Localization;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Gifts;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Ui.Offers.Previews;
using Skyline.Ui.Offers.Trials;
using Skyline.Ui.Progression.Announcements;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Unlocks;
using Skyline.Units.Player;
using static Skyline.Play.Tests.Hud.HudDriver;

namespace Skyline.Play.Tests.Heroes;

public sealed class OfferScenarios
{
    private static readonly CharacterId Quillon = new("Quillon");

    private readonly GameDriver _game = new() { PlaysCampaign = true, OffersTrials = true };

    private CampaignAutopilot _autopilot = null!;

    private GameConfig Config => _game.Service<IConfigProviderService>().Get<GameConfig>()!;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    [Fact]
    public void A_hero_is_lent_for_a_bulletin_and_gone_after_the_mission() => _game.Begin("trial")
        .Do("hire a second hero", () => _game.Hire(Quillon))
        .Do("choose him", () => _game.Service<IHeroesSquadService>().TrySelectMember(Quillon))
        .Wait(1)
        .Do("reach the mission that lends a hero", () => Announce(Config.PromoCharacterSet.First().CampaignLevel - 1))
        .Wait(1.2)
        .Screenshot("1 try hero")
        .Expect("the game waits", static () => Runtime.Current.Clock.TimeScale == 0f)
        .Click(static () => Shown<TryPromoCharacterView>().Single().WatchButton)
        .Until("he is played", () => _game.HasControl && _game.HeroName == "Gromdar" && Runtime.Current.Clock.TimeScale == 1f)
        .Do("earn some cash", () => _game.Service<IInventoryService>().AddCash(new Cash(5000)))
        .Tap(Key.Tab).Wait(0.5).Tap(Key.E).Wait(0.3)
        .Click(static () => Shown<SkillView>().First(static node => !node.ViewModel.IsObtained.Value)).Wait(0.5)
        .Screenshot("1 lent hero")
        .Expect("he can learn nothing, and his tree says why", static () =>
            Shown<SkillDetailsView>().Single() is { LentHeroView.IsActive: true, UnlockButton.IsRunning: false }
            && !Array.Exists(Shown<SkillView>(), static node => node.ViewModel.CanUpgradeSkill.Value))
        .Tap(Key.Escape).Wait(0.5).Tap(Key.Escape)
        .Do("win", () => _game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal()))
        .Until("he is presented", static () => Shown<PromoCharacterOfferView>().Length == 1, within: 20)
        .Wait(0.4)
        .Screenshot("2 promo")
        .Do("play on", () => _autopilot = new CampaignAutopilot(_game))
        .Until("the hero who was chosen before plays the next mission", () =>
        {
            _autopilot.Tick();
            return _game.HasControl && _game.HeroName == Quillon;
        }, within: 40)
        .Expect("the loan has ended", () => _game.Service<ICharacterProvider>().GetObtained().Count == 2)
        .Run();

    [Fact]
    public void A_skill_is_lent_once_and_the_starter_pack_returns()
    {
        var skills = 0;
        string[] packed = ["YankEnemy", "ThrowEnemy", "AirCombo", "VelkarAirLaunchSplash", "SwingKick", "YankDown"];
        _game.Begin("trial")
            .Do("learn what is in the starter pack but the finisher and what is lent", () => Array.ForEach(
                packed, skill => _game.Service<ICharacterSkillService>().ObtainForFree(new SkillId(skill))))
            .Do("count his skills", () => skills = CountSkills())
            .Do("reach the mission that lends a skill", () => Announce(Config.TrySkillSet.First().CampaignLevel))
            .Wait(1.4)
            .Screenshot("3 try skill")
            .Click(static () => Shown<TrySkillView>().Single().WatchButton)
            .Until("it is lent", () => _game.Service<ICharacterSkillService>().IsObtained(Config.TrySkillSet.First().SkillId))
            .Expect("he can use it at once", () => CountSkills() == skills + 1)
            .Do("start again", () => Announce(Config.TrySkillSet.First().CampaignLevel))
            .Wait(1)
            .Expect("nothing is left to try", () => _game.HasControl && Runtime.Current.Clock.TimeScale == 1f)
            .Do("present the starter pack", ShowStarterPack)
            .Wait(0.8)
            .Screenshot("4 starter pack")
            .Expect("it presents what he lacks", static () =>
                Shown<StarterPackHyperCasualView>() is [{ SkillPreviewView.ViewModel.SkillId.Value: "VelkarFatalityRange" }])
            .Tap(Key.Enter)
            .Expect("it will return", () => _game.HasControl && !_game.Service<IStarterPackOfferService>().Get().IsForciblyShown)
            .Do("present the one-time offer", () =>
            {
                Saved.CampaignProgress.CurrentLevel = Config.OneTimeOfferSet.First().CampaignLevel + 1;
                _game.Service<IPopupProvider>().Show<OneTimeOfferViewModel>();
            })
            .Wait(0.8)
            .Screenshot("5 one-time offer")
            .Expect("its preview plays", static () => Shown<OneTimeOfferView>().Single().SkillPreviewView.VideoPreview.IsPlaying)
            .Tap(PadButton.South)
            .Expect("play goes on", () => _game.HasControl)
            .Do("start the mission again", () => _game.Service<SignalBus>().Fire(new MissionRestartSignal()))
            .Until("the skill has left him", () => _game.HasControl && CountSkills() == skills)
            .Run();
    }

    [Fact]
    public void A_lent_skill_has_its_button_at_once()
    {
        var gromdar = new CharacterId("Gromdar");
        _game.Begin("lent skill's button")
            .Do("hire a hero without gadgets", () => _game.Hire(gromdar))
            .Do("choose him", () => _game.Service<IHeroesSquadService>().TrySelectMember(gromdar))
            .Wait(1)
            .Expect("he needs no button for them", static () => !HasButton())
            .Do("reach the mission that lends one", () =>
                Announce(Config.TrySkillSet.First(static loan => loan.SkillId == new SkillId("Gromdar_FastBlood")).CampaignLevel))
            .Wait(1.4)
            .Click(static () => Shown<TrySkillView>().Single().WatchButton)
            .Until("he has a button", HasButton)
            .Run();

        static bool HasButton() =>
            Shown<SkillInputView>().Any(static button => button is { IsRunning: true, Action: SkillFamilies.Gadget });
    }

    [Fact]
    public void A_trial_waits_for_the_loading_screen_the_fade_and_other_windows()
    {
        _game.Begin("trial in turn")
            .Do("start the game again in the mission that lends a hero", () =>
            {
                Saved.CampaignProgress.CurrentLevel = Config.PromoCharacterSet.ElementAt(1).CampaignLevel - 1;
                _game.Service<IGameStateStorage>().Save(Saved);
                _game.Service<IGameHost>().Restart();
            })
            .Wait(1)
            .Until("the trial is offered", IsOffered, within: 60)
            .Expect("the game has loaded", static () => Shown<LoadingPopupView>().Length == 0)
            .Wait(0.8).Tap(Key.Escape)
            .Do("restart the mission", () => _game.Service<SignalBus>().Fire(new MissionRestartSignal()))
            .Until("it is offered again", IsOffered)
            .Wait(0.8)
            .Screenshot("6 trial after a restart")
            .Expect("no fade lies over it", static () => Shown<FadePopupView>().Length == 0)
            .Tap(Key.Escape).Tap(Key.Tab)
            .Do("start under the hero screen", () => Announce(Saved.CampaignProgress.CurrentLevel))
            .Always("it waits", 1, static () => !IsOffered())
            .Tap(Key.Escape)
            .Until("its turn comes", IsOffered, within: 2)
            .Wait(0.8).Tap(Key.Escape)
            .Expect("play goes on", () => _game.HasControl && Runtime.Current.Clock.TimeScale == 1f)
            .Run();

        static bool IsOffered() => Shown<TryPromoCharacterView>().Length == 1;
    }

    [Fact]
    public void What_waits_for_play_at_the_start_opens_one_after_the_other()
    {
        IGameStateStorage? firstRun = null;
        var scenario = _game.Begin("news in turn")
            .Do("return a day later, with an older game, in the mission that lends a hero", () =>
            {
                Saved.IsNewFeatureScreenShown = Saved.IsProgressionUnlockShownAfterMigration = false;
                Saved.PremiumSubscription = new() { DailyRewardTimer = new() { StartTime = DateTime.UnixEpoch } };
                Saved.CampaignProgress.CurrentLevel = Config.PromoCharacterSet.ElementAt(1).CampaignLevel - 1;
                firstRun = _game.Service<IGameStateStorage>();
                firstRun.Save(Saved);
                _game.Service<IGameHost>().Restart();
            })
            .Until("it loads", () =>
                _game.Service<IGameStateStorage>() != firstRun && _game.Service<IPlayerProvider>().IsPlayerExist, within: 60)
            .Do("a goal is met as well", () => _game.Service<SignalBus>().Fire(new CharacterSkinUnlockedSignal([new("velkar_punk")])));
        Answer<NewFeatureUpdatePopupView>(Key.Escape);
        Answer<UnlockBusinessProgressionView>(Key.Enter);
        Answer<DistrictProgressionView>(Key.Escape);
        Answer<PremiumSubscriptionDailyRewardView>(Key.Escape);
        Answer<TryPromoCharacterView>(Key.Enter);
        Answer<UnlockSkinScreenView>(Key.Enter);
        scenario.Expect("play goes on", () => _game.HasControl && Runtime.Current.Clock.TimeScale == 1f).Run();

        void Answer<T>(Key key) where T : Component => scenario
            .Until($"{typeof(T).Name} opens", static () => Shown<T>().Length == 1)
            .Always("it stands alone", 2, static () => CountWindows() == 1)
            .Tap(key);

        static int CountWindows() => Shown<NewFeatureUpdatePopupView>().Length + Shown<UnlockBusinessProgressionView>().Length
            + Shown<DistrictProgressionView>().Length + Shown<PremiumSubscriptionDailyRewardView>().Length
            + Shown<TryPromoCharacterView>().Length + Shown<UnlockSkinScreenView>().Length;
    }

    [Theory]
    [InlineData(1280, 720, SystemLanguage.English)]
    [InlineData(3840, 2160, SystemLanguage.Russian)]
    public void Every_text_of_every_offer_fits(int width, int height, SystemLanguage language)
    {
        var scenario = _game.Begin("offer texts").Do("set the screen and the language", () =>
        {
            Runtime.Current.Ui.ScreenSize = new Vector2(width, height);
            _game.Service<LanguageController>().SetLanguage(language);
        });
        See<TryPromoCharacterView>(() => Announce(Config.PromoCharacterSet.First().CampaignLevel - 1));
        See<TrySkillView>(() => Announce(Config.TrySkillSet.First().CampaignLevel));
        foreach (var index in new[] { 0, 1 })
        {
            // The first hero joins for the story, the second for a district's progress.
            See<PromoCharacterOfferView>(() => Present(
                new ShowPromoCharacterOfferPopup(_game.Service<IWindowProvider>(), _game.Service<ICampaignLevelProvider>()),
                Config.PromoCharacterSet.ElementAt(index).CampaignLevel));
        }

        See<OneTimeOfferView>(() => Present(
            new ShowOneTimeOfferPopup(_game.Service<IWindowProvider>()), Config.OneTimeOfferSet.First().CampaignLevel + 1));
        See<StarterPackHyperCasualView>(ShowStarterPack);
        Stage.Play(scenario, width, height);

        void See<T>(Action open) where T : Component => scenario
            .Do($"open {typeof(T).Name}", open)
            .Until("it shows", static () => Shown<T>().Length == 1, within: 3)
            .Wait(0.8)
            .Screenshot($"{typeof(T).Name}-{width}")
            .Do("its texts fit", static () => AssertTextsFit(Shown<T>()[0]))
            .Tap(Key.Escape);
    }

    private int CountSkills() =>
        _game.Hero.CombatManager.ActiveSkills.AllSkills.Count(static skill => skill.IsEnabled);

    private void ShowStarterPack()
    {
        Saved.CampaignProgress.CurrentLevel = Config.StarterPackOffer.AvailableOnLevel;
        _game.Service<IStarterPackOfferService>().TryActivate();
        _game.Service<IPopupProvider>().Show<StarterPackHyperCasualViewModel>();
    }

    private void Present(ITriggerableAction offer, int level)
    {
        Saved.CampaignProgress.CurrentLevel = level;
        _ = offer.Trigger();
    }

    private void Announce(int level)
    {
        Saved.CampaignProgress.CurrentLevel = level;
        _ = _game.Service<ITriggerableActionsQueueController>().Trigger(TriggerableActionTriggerType.CampaignMissionStart);
    }
}
