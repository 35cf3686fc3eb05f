using Skyline.Ai;
using Skyline.Configuration;
using Skyline.Content.Enemies.Thug;
using Skyline.Debugging;
using Skyline.Debugging.Options;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Metrics;
using Skyline.Missions.Flow.Current;
using Skyline.Play.Tests.Skills;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Offers.Previews;
using Skyline.Units;
using Skyline.Units.Presets;
using static Skyline.Play.Tests.Debugging.PanelDriver;

namespace Skyline.Play.Tests.Debugging;

public sealed class DebugPanelScenarios
{
    private const string Campaign = "Campaign Mission";

    private readonly GameDriver _game = new() { PlaysCampaign = true, OffersTrials = true, Debug = new DebugSession(snapshots: null) };

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    private CharacterState Hero => Saved.CharacterSet.Characters[0];

    [Fact]
    public void F1_does_nothing_without_the_tools()
    {
        var game = new GameDriver();
        game.Begin("no tools").TapF1().Expect("play goes on", () => Runtime.Current.DebugPanel is null && game.HasControl).Run();
    }

    [Fact]
    public void The_panel_frees_the_pointer_and_changes_the_saved_game() => _game.Begin("panel")
        .TapF1()
        .Expect("the pointer is free", () => Panel.IsVisible && !Runtime.Current.Input.CapturesPointer)
        .Do("read every value and write it back", () =>
        {
            foreach (var option in Panel.Categories.SelectMany(static group => group).Where(static option => option.Get is not null))
            {
                var value = option.Get!();
                option.Set?.Invoke(value!);
                Assert.Equal(value, option.Get());
            }
        })
        .Do("add cash", () =>
        {
            var before = _game.Service<IInventoryDecorator>().Cash.Value;
            Twice("Cash", "Add +100000");
            Enter("Cash", "Value", 7);
            Click("Cash", "Add");
            Assert.Equal(before + 200007, _game.Service<IInventoryDecorator>().Cash.Value);
        })
        .Do("unlock everything", () =>
        {
            Twice("Characters", "Unlock All");
            Twice("Character Skills", "Unlock");
            var skills = Hero.Skills.Count;
            Twice("Character Skills", "Lock");
            Assert.Equal(skills - 1, Hero.Skills.Count);
            Twice("Character Skins", "Unlock");
            Assert.Equal(2, Hero.SkinSet.Skins.Count);
            Twice("Character Skills", "Unlock All");
            Twice("Character Skins", "Unlock All");
            Twice("Gadgets", "Equip");
            var heroes = _game.Service<ICharacterConfiguration>();
            Assert.Equal(heroes.GetAllCharacters().Count, Saved.CharacterSet.Characters.Count);
            Assert.Equal(heroes.GetAllSkins(Hero.Id).Count, Hero.SkinSet.Skins.Count);
            Assert.Equal(_game.Service<ICharacterSkillConfiguration>().GetAllSkills(Hero.Id).Count, Hero.Skills.Count);
            Assert.Equal([Read("Gadgets", "Select Gadget")], Hero.GadgetSet.EquippedGadgets);
        })
        .Do("lock them again", () =>
        {
            var skin = (CharacterSkinId)Read("Character Skins", "Select Skin")!;
            Hero.SkinSet.SelectedSkin = skin;
            Click("Character Skins", "Lock");
            Assert.NotEqual(skin, Hero.SkinSet.SelectedSkin);
            Click("Character Skins", "Lock All");
            Click("Character Skills", "Lock All");
            Assert.Single(Hero.SkinSet.Skins);
            Assert.Empty(Hero.Skills);
        })
        .Do("climb the track", () =>
        {
            Twice("District Progression", "Complete Level");
            Assert.Equal(2, Read("District Progression", "Level"));
        })
        .TapF1()
        .Expect("it is closed", () => !Panel.IsVisible)
        .Run();

    [Fact]
    public void Any_mission_can_be_reached_and_its_attempts_are_reported()
    {
        using var events = new LogLines();
        bool Reported(string name, int attempt) =>
            events.Exists(line => line.Contains($": {name},") && line.Replace("\\", "").Contains($"\"Attempt\":{attempt}"));
        Scenario JumpTo(Scenario scenario, int level) => scenario
            .Do($"go to mission {level}", () =>
            {
                events.Clear();
                Enter(Campaign, "SetLevel", level);
                Click(Campaign, "Set Level");
            })
            .Wait(4)
            .Expect("it runs", () => _game.Service<ICurrentMissionDataProvider>().GetCurrentMissionIndex() == Math.Max(level, 1)
                && Saved.CampaignProgress.CurrentLevel == Math.Max(level, 1)
                && events.Count(line => line.Contains(": LevelStarted,")) == 1);

        JumpTo(JumpTo(_game.Begin("jump"), 3), 0)
            .Do("restart", () => Click(Campaign, "Restart Level"))
            .Until("it is the fourth start without a win", () => Reported("LevelStarted", 4))
            .Do("win", () => Click(Campaign, "Complete Current Level"))
            .Until("it is completed", () => Reported("LevelCompleted", 4))
            .Expect("with its frame rate", () => events.Exists(static line => line.Replace("\\", "").Contains("\"AverageFPS\":60")))
            .Run();
    }

    [Fact]
    public void An_offer_opens_and_the_hero_can_be_killed() => _game.Begin("offer")
        .Do("kill", () => Click("Player", "KillPlayer"))
        .Until("he is dead", () => _game.IsHeroDead)
        .Do("show an offer", () => Options("Show Offer").First().Press!())
        .Until("it is open", () =>
            _game.Service<IWindowProvider>().GetPopup<PromoCharacterOfferViewModel>(asSingle: true).HeroName.Value != "")
        .Run();

    [Fact]
    public void The_developers_skills_have_buttons()
    {
        var game = new GameDriver { Debug = new DebugSession(snapshots: null) };
        IUnit[] gang = [];
        game.Begin("skills")
            .Do("shoot strands", () => Twice("Player", "Test Strands"))
            .Until("they are out", () => new SkillArena(game).Strands > 0, within: 1)
            .Do("a gang comes", () => gang = game.SpawnGang(game.Position, ThugDefinition.Red, ThugDefinition.Blue))
            .Wait(0.5)
            .Do("kill it", () => Click("Player", "Kill Enemies"))
            .Until("it is dead", () => gang.All(static enemy => enemy.State.Health.Value <= 0), within: 0.5)
            .Run();
    }

    [Fact]
    public void A_debug_fight_has_the_chosen_enemies_and_goes_on_request()
    {
        int Count() => _game.Service<IActiveEnemyProvider>().AliveEnemies.Count;
        var before = 0;
        _game.Begin("debug fight")
            .Wait(1)
            .Do("count the mission's own", () => before = Count())
            .Do("ask for three", () =>
            {
                Enter("Debug Mission Enemies", "Count", 2);
                Twice("Debug Mission", "Remove Enemy");
                Click("Debug Mission", "Add Enemy");
                Click("Debug Mission", "Create Mission");
                Enter("Enemy", "Show Movement", true);
            })
            .Until("they stand there", () => Count() == before + 3)
            .Do("send them away", () => Click("Debug Mission", "Destroy Mission"))
            .Until("they are gone", () => Count() == before)
            .Do("check the picker's names", () => Assert.All(
                Enum.GetNames<CheatOptions.UnitId>(), name => _game.Service<IUnitsDatabase>().Get(new UnitId(name))))
            .Run();
    }

    [Fact]
    public void The_service_options_reach_their_services()
    {
        using var log = new LogLines();
        List<IGameMetric> metrics = [];
        _game.Starting = () =>
        {
            var features = _game.Service<IConfigProviderService>().Get<GameConfig>()!.GameFeatures;
            features.UiInputAnalytic.IsEnabled = features.PlayerSkillsAnalytic.IsEnabled = true;
        };
        _game.Begin("services")
            .Do("jump", () => GameDriver.Press(Key.Space)).Wait(0.1).Do("let go", () => GameDriver.Release(Key.Space))
            .Until("the button and the skill are reported", () => Reported("ButtonPressed") && Reported("SkillUsed"))
            .Do("send metrics", () =>
            {
                _game.Service<IGameMetricObservable>().Subscribe(signal => metrics.Add(signal.GameMetric));
                foreach (var kind in (string[])["Kill Enemy", "Complete Mission", "Open LootBox"])
                {
                    Enter($"Game Metric: {kind}", "Count", 2);
                    Click($"Game Metric: {kind}", "Send");
                }

                Assert.Equal([2, 2, 2], metrics.CountBy(static metric => metric.GetType()).Select(static kind => kind.Value));
            })
            .Do("change the quality", () => Assert.All(Enum.GetValues<QualityLevel>(), level =>
            {
                Click("Quality Settings", $"{level}");
                Assert.Equal(level, Read("Quality ", "Quality"));
            }))
            .Do("watch the views and the frame rate", () =>
            {
                Twice("Debug Info", "Enable Auto Refresh");
                Enter("AvgPerformance", "IsPerformanceTrackingDataDisplayed", true);
                Click("AvgPerformance", "Refresh PerformanceTrackingData");
            })
            .Wait(1)
            .Expect("both show", () => Read("Debug Info", "Current View") is not "" && Panel.OverlayText!.StartsWith("AvgFPS = 60"))
            .Do("stop watching", () => Click("Debug Info", "Disable Auto Refresh"))
            .Expect("it has stopped", () => Read("Debug Info", "Is Auto Refresh Enabled") is false)
            .Do("use the rest", () =>
            {
                Enter("Characters", "Select Character", CheatOptions.CharacterCheatId.Gromdar);
                Twice("Characters", "Unlock Character");
                Assert.Single(Saved.CharacterSet.Characters, static hero => $"{hero.Id}" == "Gromdar");
                var track = Saved.DistrictProgressionSet.Districts.Single(static state => $"{state.DistrictId}" == "Business");
                var experience = track.Experience;
                Enter("District Progression", "Add Experience", 250);
                Click("District Progression", "Add Experience");
                Click("District Progression", "Reset Rewards");
                Assert.Equal(experience + 250, track.Experience);
                Click("hang Watch Dog", "Start");
                Click("hang Watch Dog", "Stop");
                Click("Reset Game", "Fetch Remote Config");
                Click("Mediation", "Show Mediation Debugger");
                Click("Ad", "Watch Interstitial Ad");
                Click("Ad", "Watch Rewarded Ad");
            })
            .Until("the advertisement is watched", () => Reported("AdWatched"), within: 40)
            .Run();

        bool Reported(string name) => log.Exists(line => line.Contains($": {name},"));
    }

    private static void Twice(string category, string label)
    {
        Click(category, label);
        Click(category, label);
    }
}
