using Skyline.Configuration;
using Skyline.Debugging;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Storage;
using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Play.Tests.Hud;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Ui.Offers.Trials;

namespace Skyline.Play.Tests.Progression;

/// <summary>While a hero is on loan the player is given one thing of every kind, that hero among them.</summary>
public sealed class LoanScenarios
{
    private static readonly CharacterId Velkar = new("Velkar");

    private readonly GameDriver _game = new() { PlaysCampaign = true, OffersTrials = true };
    private readonly Preferences _preferences = new();
    private CampaignAutopilot? _autopilot;
    private Holdings _held;

    public enum Moment
    {
        DuringTheLoan,
        AtItsEnd,
        AtARestart,
        AtTheResults,
        AtAQuit,
    }

    private int LendingLevel => _game.Service<IConfigProviderService>().Get<GameConfig>()!
        .PromoCharacterSet.Single(static loan => loan.CharacterId == new CharacterId("Tolvark")).CampaignLevel - 1;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    [Theory]
    [InlineData(Moment.DuringTheLoan)]
    [InlineData(Moment.AtItsEnd)]
    [InlineData(Moment.AtARestart)]
    [InlineData(Moment.AtTheResults)]
    [InlineData(Moment.AtAQuit)]
    public void What_is_given_is_there_afterwards_exactly_once(Moment moment)
    {
        var scenario = BorrowTolvark($"{moment}");
        if (moment == Moment.AtTheResults)
        {
            Win(scenario);
        }

        scenario.Do("give", () =>
        {
            var before = Count();
            Give();
            _held = before with
            {
                Heroes = before.Heroes + 1,
                Skills = before.Skills + 1,
                Gadgets = before.Gadgets + 4,
                Skins = before.Skins + 1,
                Parts = before.Parts + 20,
                Cash = before.Cash + 2500,
                Experience = before.Experience + 11_000,
            };
            Assert.Equal(_held, Count());
        });
        switch (moment)
        {
            case Moment.AtItsEnd:
                scenario.Do("start the mission again", () => _game.Service<SignalBus>().Fire(new MissionRestartSignal()))
                    .Wait(1).Until("it is played", () => _game.HasControl);
                break;
            case Moment.AtARestart:
                scenario.Restart(_game);
                break;
            case Moment.AtTheResults:
                scenario.Do("play on", () => _autopilot = new CampaignAutopilot(_game)).Until("the next mission is played", () =>
                {
                    _autopilot!.Tick();
                    return _game.HasControl;
                }, within: 40);
                break;
            case Moment.AtAQuit:
                scenario.Play(_preferences);
                scenario = _game.Begin("The next run");
                break;
        }

        scenario.Do("all is there", () => Assert.Equal(_held, Count())).Play(_preferences);
    }

    [Theory]
    [InlineData("Gromdar")]
    [InlineData("Tolvark")]
    [InlineData("Valdric")]
    [InlineData("Ylvra")]
    public void Who_is_lent_for_a_mission_plays_it(string hero)
    {
        var level = 0;
        _game.Begin($"{hero} on loan")
            .Do("start the mission that lends him", () =>
            {
                var loans = _game.Service<IConfigProviderService>().Get<GameConfig>()!.PromoCharacterSet;
                level = loans.Single(loan => loan.CharacterId == new CharacterId(hero)).CampaignLevel - 1;
                Saved.CampaignProgress.CurrentLevel = level;
                _game.Service<SignalBus>().Fire(new SetMissionCheatSignal(level));
            })
            .Until("he is offered", static () => HudDriver.Shown<TryPromoCharacterView>().Length == 1, within: 20)
            .Wait(1.2)
            .Click(static () => HudDriver.Shown<TryPromoCharacterView>().Single().WatchButton)
            .Until("he is played", () => _game.HasControl && _game.HeroName == hero)
            .Always("he goes on", 3, () => _game.HeroName == hero)
            .Screenshot($"loan-{hero}")
            .Do("no button is without a skill", static () => Assert.Superset(
                new HashSet<string> { "Special", "Gadget" }, HudDriver.Shown<SkillInputView>().Select(static view => view.Action).ToHashSet()))
            .Run();
    }

    [Fact]
    public void Whoever_quits_during_the_results_does_not_keep_the_loan()
    {
        Win(BorrowTolvark("Quit during the results")).Play(_preferences);
        _game.Load("The next run")
            .Expect("only Velkar is left", () => _game.Service<ICharacterProvider>().GetObtained().Count == 1 && _game.HeroName == Velkar)
            .Play(_preferences);
    }

    private Scenario BorrowTolvark(string name) => _game.Begin(name)
        .Do("reach the mission that lends Tolvark", () =>
        {
            Saved.CampaignProgress.CurrentLevel = LendingLevel;
            _ = _game.Service<ITriggerableActionsQueueController>().Trigger(TriggerableActionTriggerType.CampaignMissionStart);
        })
        .Wait(1.2)
        .Click(static () => HudDriver.Shown<TryPromoCharacterView>().Single().WatchButton)
        .Until("he is played", () => _game.HasControl && _game.HeroName == "Tolvark");

    private Scenario Win(Scenario scenario) => scenario
        .Do("win", () => _game.Service<SignalBus>().Fire(new CompleteCampaignLevelCheatSignal()))
        .Until("the mission has paid", () => Saved.CampaignProgress.CurrentLevel > LendingLevel);

    private void Give()
    {
        Collect(DistrictId.Business, level: 7, experience: 7000);
        Collect(DistrictId.Chinatown, level: 5, experience: 4000);
        _game.Service<ICharacterSkinService>().ObtainSkin(new CharacterSkinId("velkar_city"));
        _game.Service<ICharacterService>().ApplyUnlockBoost();
    }

    private void Collect(DistrictId district, int level, int experience)
    {
        Saved.DistrictProgressionSet.Districts.Single(track => track.DistrictId == district).Experience += experience;
        for (var reward = 1; reward <= level; reward++)
        {
            _game.Service<IDistrictProgressionService>().CollectCurrentReward(district);
        }
    }

    private Holdings Count()
    {
        var heroes = Saved.CharacterSet.Characters;
        var velkar = heroes.Single(static hero => hero.Id == Velkar);
        return new Holdings(
            heroes.Count,
            velkar.Skills.Count,
            heroes.Sum(static hero => hero.GadgetSet.Gadgets.Count),
            velkar.SkinSet.Skins.Count,
            Saved.Inventory.CharacterParts.Sum(static parts => parts.Amount),
            Saved.Inventory.Cash.Amount,
            Saved.DistrictProgressionSet.Districts.Sum(static track => track.Experience));
    }

    private readonly record struct Holdings(int Heroes, int Skills, int Gadgets, int Skins, int Parts, int Cash, int Experience);
}
