using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Districts;
using Skyline.Missions.Flow;
using Skyline.Play.Tests.Hud;
using Skyline.TestSupport;
using Skyline.Ui.Hud.LootBoxes;
using Skyline.Units.Player;
using Skyline.World.HeroSense;
using Skyline.World.LootBoxes;

namespace Skyline.Play.Tests.Loot;

/// <summary>Finds and opens the city's chests and graffiti.</summary>
[Trait("Length", "Long")]
public sealed class LootScenarios
{
    private readonly GameDriver _game = new();
    private int[] _chestsBefore = [];
    private int _cashBefore;

    private int Cash => _game.Service<IGameStateStorage>().Get().Inventory.Cash.Amount;

    private ILootBoxService Loot => _game.Service<ILootBoxService>();

    private static int[] Chests => [.. HudDriver.Shown<ChestLootBox>().Select(static box => box.Id)];

    private static bool IsPrompted => HudDriver.Shown<OpenBoxInputView>().Length == 1;

    [Fact]
    public void A_chest_is_sensed_pays_once_and_stays_open_after_a_restart() => Approach(_game.Begin("Chest"), () => Chest(7), 1.6f)
        .Until("the button pulses", () => _game.Hero.Body.Transform!.GetInChildren<HeroSenseDetector>()!.IsButtonPulsing)
        .Tap(Key.V)
        .Screenshot("scan")
        .Until("it is marked", () => Chest(7).Object.Require<HeroSenseLootBox>().IsHighlighted)
        .Screenshot("marked")
        .Do("another hero takes over", () =>
        {
            _game.Hire(new CharacterId("Quillon"));
            _game.Service<IHeroesSquadService>().TrySelectMember(new CharacterId("Quillon"));
        })
        .Wait(0.1)
        .Expect("it is offered to him", () => IsPrompted && _game.HeroName == "Quillon")
        .Tap(Key.G)
        .Tap(Key.G)
        .Expect("it has paid once", () => Cash == _cashBefore + 200 && !IsPrompted)
        .Wait(0.3)
        .Screenshot("open")
        .Wait(0.7)
        .Screenshot("dissolving")
        .Until("it is gone, and no other", () => Chests.SequenceEqual(_chestsBefore.Except([7])))
        .Restart(_game)
        .Expect("it stays gone", () => Chests.SequenceEqual(_chestsBefore.Except([7])))
        .Run();

    [Fact]
    public void A_rich_chest_asks_for_a_bulletin_once_the_free_ones_are_used_up() => Approach(
            _game.Begin("Rich chest").Do("use up the free ones", () =>
                _game.Service<IGameStateStorage>().Get().LootBoxProgressState.OpenedChest[CityScene.Name].AddRange([1, 2, 3])),
            () => Chest(8), 1.6f)
        .Screenshot("prompt")
        .Tap(Key.G)
        .Always("nothing is paid yet", 1, () => Cash == _cashBefore)
        .Until("the bulletin's end pays", () => Cash == _cashBefore + 500 && !Loot.HasCurrentLootBox.Value, within: 15)
        .Run();

    [Fact]
    public void A_graffiti_is_finished_for_good() => Approach(_game.Begin("Graffiti"), () => Graffiti(1), 2.5f)
        .Screenshot("sketch")
        .Tap(Key.G)
        .Until("it is painted and paid", () => Graffiti(1).CollectedState.IsActive && Cash == _cashBefore + 100)
        .Wait(0.8)
        .Screenshot("painted")
        .Restart(_game)
        .Expect("it stays painted", static () => Graffiti(1) is { IsActive: false, CollectedState.IsActive: true } && Graffiti(2).IsActive)
        .Expect("its district's track tells how many there are", () =>
            _game.Service<IDistrictProgressionProvider>().GetProgression(DistrictId.Business)
                .GetCounter(new("GraffitiProgressionCounter")).MaxValue == $"{HudDriver.Shown<GraffitiLootBox>().Length / 2}")
        .Run();

    [Fact]
    public void A_scan_asks_for_an_encounter_only_when_it_finds_nothing()
    {
        var (encounters, enemies) = (0, 0);
        _game.Begin("Scan")
            .Do("listen, and take the chests away", () =>
            {
                _game.Service<SignalBus>().Subscribe<ForceSpawnEncounterSignal>(() => encounters++);
                _game.Service<SignalBus>().Subscribe<ActivateEnemiesIndicatorSignal>(() => enemies++);
                Array.ForEach(HudDriver.Shown<ChestLootBox>(), static chest => chest.SetCollected());
            })
            .Tap(Key.V)
            .Until("an encounter is asked for", () => (encounters, enemies) == (1, 0))
            .Do("an enemy comes", () => _game.SpawnEnemy(ThugDefinition.Red, _game.Position + Maths.Forward * 4f, Maths.Forward))
            .Wait(0.2)
            .Tap(Key.V)
            .Until("the enemies are shown instead", () => (encounters, enemies) == (1, 1))
            .Run();
    }

    private static ChestLootBox Chest(int id) => HudDriver.Shown<ChestLootBox>().Single(box => box.Id == id);

    private static GraffitiLootBox Graffiti(int id) => HudDriver.Shown<GraffitiLootBox>().Single(box => box.Id == id);

    private Scenario Approach(Scenario scenario, Func<BaseLootBoxObject> box, float distance) => _game
        .Stand(scenario, () => box().Object.ToWorld(new Vector3(-1.2f, 0f, distance)), () => -box().Object.Forward)
        .Until("the prompt shows", static () => IsPrompted)
        .Do("count the cash", () => _cashBefore = Cash)
        .Do("count the chests", () => _chestsBefore = Chests);
}
