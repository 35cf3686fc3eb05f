using System.Numerics;
using Skyline.App.Startup;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Guidance;
using Skyline.Guidance.Tutorials;
using Skyline.Localization;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Skills;
using Skyline.Missions.Flow;
using Skyline.Play.Tests.Hud;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Heroes.Gadgets;
using Skyline.Ui.Heroes.Skills;
using Skyline.Ui.Hud;
using Skyline.Ui.Progression.Announcements;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Settings;
using Skyline.Ui.Tutorials;
using Skyline.Ui.Unlocks;

namespace Skyline.Play.Tests.Tutorials;

[Trait("Length", "Long")]
public sealed class TutorialScenarios
{
    private GameDriver _game = new() { PlaysCampaign = true, PlaysTutorials = true, OffersTrials = true };
    private CampaignAutopilot _autopilot = null!;

    public TutorialScenarios() => _game.Starting = () => _autopilot = new CampaignAutopilot(_game);

    private static TutorialPopupView? Popup => Runtime.Current.Scenes.Find<TutorialPopupView>();

    private static bool IsShaded => Popup?.Point.Content.IsRunning == true;

    private static string? Caption =>
        Popup?.Arrow is { Content.IsRunning: true, Target: { } target } ? target.Object.Require<TutorialCaption>().PhraseKey : null;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    [Fact]
    public void The_first_missions_teach_their_skills_and_screens_to_a_pad_player()
    {
        var scenario = _game.Begin("first missions")
            .Until("the strike is hinted", () => Play(IsHinted("Strike")), within: 120).Wait(0.3).Screenshot("tutorial-Strike");
        Pointing(scenario, "HeroesButton", within: 120).Expect("the rest is shaded", static () => IsShaded);
        foreach (var target in new[] { "HeroSkillTree", "SkillSlot", "SkillLevelUpButton" })
        {
            Pointing(scenario, target, isShaded: true);
        }

        Pointing(Pointing(scenario, "SkillDetailsView"), "HeroesScreenBackButton")
            .Until("the next mission starts", () => Play(_game.HasControl))
            .Expect("the first skill is bought", () => IsComplete(ShowUnlockFeatureScreen.TutorialName) && HasSkill("AirCombo"))
            .Until("the zip is hinted", () => Play(IsHinted("Zip")), within: 120).Wait(0.3).Screenshot("tutorial-Zip")
            .Until("the gadget is hinted", () => Play(IsHinted("Gadget")), within: 120).Wait(0.3).Screenshot("tutorial-Gadget")
            .Until("it is used, once no blow holds him up", () =>
            {
                Runtime.Current.Input.Set(PadButton.LeftShoulder, Runtime.Current.Clock.Frame / 10 % 2 == 0);
                return Play(IsComplete("Gadget"));
            }, within: 5)
            .Do("see what was learnt", () => Assert.Superset(
                new HashSet<string> { "Strike", "Dodge", "Zip", "Gadget", "LeaveHeroesScreen", "BusinessProgressionReward" },
                Saved.TutorialProgress.CompletedSequences.ToHashSet()))
            .Run();
    }

    [Fact]
    public void A_tutorial_that_was_quit_does_not_block_the_next_start_and_is_finished_by_mouse_and_keys()
    {
        var scenario = Announce("quit before a tutorial")
            .Do("restart the game in the mission that lends a hero", () =>
            {
                Saved.CampaignProgress.CurrentLevel = _game.Service<IConfigProviderService>().Get<GameConfig>()!
                    .PromoCharacterSet.ElementAt(1).CampaignLevel - 1;
                _game.Service<IGameStateStorage>().Save(Saved);
                _game.Service<IGameHost>().Restart();
            })
            .Wait(0.1)
            .Until("a hero is offered", () => new OffersTask(_game).IsDue, within: 60).Wait(0.8)
            .Expect("the arrow keeps out of its way", static () => Caption is null)
            .Tap(Key.Escape).Wait(0.1)
            .Until("the way is shown", () => _game.HasControl && Caption == "tutorial.HeroesButton")
            .Expect("nothing is blocked", static () => !IsShaded)
            .Screenshot("tutorial-resumed")
            .Tap(Key.Tab);
        Click(scenario, "HeroSkillTree", "SkillSlot", "SkillLevelUpButton", "SkillDetailsView");
        SkillView next = null!;
        Await(scenario, "HeroesScreenBackButton", InputDeviceKind.KeyboardAndMouse)
            .Do("earn enough for another skill", () => _game.Service<IInventoryService>().AddCash(new Cash(1000)))
            .Do("look for one", () => next = HudDriver.Shown<SkillView>().First(static skill => skill.SkillUpgradeIndicator.IsActive))
            .Click(() => next.Button);
        Await(scenario, "SkillDetailsView", InputDeviceKind.KeyboardAndMouse)
            .Tap(Key.Enter)
            .Until("it is learnt as well", () => HasSkill(next.SkillId), within: 2);
        Click(scenario, "SkillDetailsView", "HeroesScreenBackButton")
            .Until("play goes on", () => _game.HasControl && Caption is null && HasSkill("AirCombo"))
            .Run();
    }

    [Theory]
    [InlineData(InputDeviceKind.Gamepad, SystemLanguage.English)]
    [InlineData(InputDeviceKind.KeyboardAndMouse, SystemLanguage.Russian)]
    public void The_later_screens_are_learnt_by_following_the_arrow(InputDeviceKind device, SystemLanguage language)
    {
        _game = new GameDriver { PlaysTutorials = true };
        var byPad = device == InputDeviceKind.Gamepad;
        var scenario = _game.Begin($"screens by {device}").Do("earn a first reward", () =>
        {
            _game.Service<LanguageController>().SetLanguage(language);
            Saved.TutorialProgress.CompletedSequences.AddRange([ShowUnlockFeatureScreen.TutorialName, "LeaveHeroesScreen", "Swing"]);
            Saved.DistrictProgressionSet.Districts.Single(static each => each.DistrictId == DistrictId.Business).Experience = 500;
            _game.Service<SignalBus>().Fire(new HighlightProgressionButtonSignal());
            _game.Service<ITutorialService>().AddEvent(TutorialEventId.StartBusinessProgressionTutorial);
        });
        Tap(PadButton.West, Key.W);
        scenario.Until("the arrow points at the track", static () => Caption == "tutorial.ProgressionButton").Screenshot($"{device}-track");
        _ = byPad ? PressStickInRun(scenario).Tap(PadButton.South) : scenario.Tap(Key.M);
        if (!byPad)
        {
            Await(scenario, "ProgressionReward", device).Click(static () => HudDriver.Shown<DistrictProgressionView>()[0].CloseButton)
                .Always("the shade takes a click beside the reward", 0.5, static () => Caption == "tutorial.ProgressionReward");
        }

        Follow("ProgressionReward");
        Tap(PadButton.South, Key.Enter);
        Tap(PadButton.East, Key.Escape);
        scenario.Until("play goes on", () => _game.HasControl && IsComplete("BusinessProgressionReward")).Do("earn a gadget and cash", () =>
        {
            _game.Service<IGadgetService>().AddGadget(new GadgetId("VelkarGadgetStunTurret"));
            _game.Service<IInventoryService>().AddCash(new Cash(1000));
        });
        Tap(PadButton.Select, Key.Tab);
        Follow("GadgetSelectView", "GadgetSlot", "GadgetEquipButton");
        scenario.Do("select the first", () => _game.Service<IViewGadgetSelectionProvider>().SelectGadget(new("VelkarGadgetWebShot")));
        Follow("GadgetUpgradeButton", "GadgetLevelUpButton");
        scenario
            .Until("both are complete", () => IsComplete("EquipGadget") && IsComplete("UpgradeGadget"))
            .Do("meet a skin's goal", () => Saved.CharacterSkinUnlockerSet.GoalUnlockers
                .Single(static unlocker => unlocker.CharacterSkinId == "velkar_punk").Goal.Current = 150);
        Tap(PadButton.East, Key.Escape);
        Tap(PadButton.East, Key.Escape);
        Tap(PadButton.Select, Key.Tab);
        Follow("SkinSelectView", "SkinSlot");
        scenario.Until("the skin is taken", () => IsComplete("TakeSkin"));
        Tap(PadButton.East, Key.Escape);
        scenario
            .Do("reach Chinatown's first mission", () =>
            {
                Saved.CampaignProgress.CurrentLevel =
                    _game.Service<IDistrictProgressionConfigProvider>().Get(DistrictId.Chinatown).CampaignLevelRequiredForUnlock;
                _game.Service<SignalBus>().Fire(new MissionRestartSignal());
            })
            .Until("it is announced", static () => HudDriver.Shown<UnlockChinatownProgressionView>().Length > 0, within: 20).Wait(2);
        Tap(PadButton.South, Key.Enter);
        Follow("ProgressionHeaderButton");
        scenario.Until("the district is seen", () => IsComplete("ChinatownProgression") && Caption is null).Run();

        void Tap(PadButton button, Key key) => (byPad ? scenario.Tap(button) : scenario.Tap(key)).Wait(0.4);

        void Follow(params string[] targets) => Array.ForEach(targets, target =>
            (byPad ? Await(scenario, target, device).Tap(PadButton.South) : Click(scenario, target)).Wait(0.3));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_cannot_pay_for_the_first_skill_is_let_go_and_who_goes_back_is_led_there_again(bool canPay)
    {
        var scenario = Pointing(Announce($"can pay: {canPay}"), "HeroesButton")
            .Tap(Key.Escape)
            .Always("there is no way back to the announcement", 0.5, static () => Caption == "tutorial.HeroesButton");
        _ = canPay
            ? Pointing(
                Pointing(scenario, "SkillLevelUpButton").Tap(Key.Escape)
                    .Always("the key opens no menu", 0.5, static () => HudDriver.Shown<SettingsPopupView>().Length == 0),
                "HeroesButton")
            : scenario.Do("lose all cash", () => Saved.Inventory.Cash.Subtract(Saved.Inventory.Cash.Clone()));
        scenario
            .Until("the next mission starts", () => Play(_game.HasControl), within: 40)
            .Expect("it was bought by whoever could pay", () => HasSkill("AirCombo") == canPay)
            .Run();
    }

    /// <summary>Nothing stops the hero while the arrow asks for this press.</summary>
    private static Scenario PressStickInRun(Scenario scenario) => scenario
        .Do("run", static () => Runtime.Current.Input.LeftStick = Vector2.UnitY)
        .Tap(PadButton.LeftStick, seconds: 0.7)
        .Do("stop", static () => Runtime.Current.Input.LeftStick = Vector2.Zero);

    private static Scenario Click(Scenario scenario, params string[] targets)
    {
        foreach (var target in targets)
        {
            Await(scenario, target, InputDeviceKind.KeyboardAndMouse).Click(static () => Popup!.Arrow.Target!).Wait(0.1);
        }

        return scenario;
    }

    private static Scenario Await(Scenario scenario, string target, InputDeviceKind device) => scenario
        .Until($"the arrow points at {target}", () => Caption == $"tutorial.{target}").Wait(0.5).Screenshot($"{device}-{target}");

    /// <summary>Wins the first fight, after which the hero screen is announced.</summary>
    private Scenario Announce(string name) => _game.Begin(name)
        .Do("win the fight", () => _game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal()))
        .Until("the hero screen is announced", () => Play(HudDriver.Shown<UnlockFeatureScreenView>().Length > 0), within: 60);

    /// <param name="isShaded">Fails if the shade blinks on the way from the last target.</param>
    private Scenario Pointing(Scenario scenario, string target, double within = 10, bool isShaded = false) => scenario
        .Until($"the arrow points at {target}", () => !isShaded || IsShaded
            ? Play(Caption == $"tutorial.{target}")
            : throw new ScenarioException("The shade blinks."), within)
        .Wait(0.4).Screenshot($"tutorial-{target}");

    private bool IsComplete(string name) => _game.Service<TutorialController>().IsTutorialComplete(name);

    private bool HasSkill(string id) => _game.Service<ICharacterSkillService>().IsObtained(new SkillId(id));

    private bool IsHinted(string lesson) =>
        _game.Service<ITutorialTargetObjectRegistry>().FindTargetObjects(lesson).Count(static hint => hint.IsActiveInScene) == 2;

    private bool Play(bool isDone)
    {
        if (isDone)
        {
            _autopilot.Stop();
        }
        else
        {
            _autopilot.Tick();
        }

        return isDone;
    }
}
