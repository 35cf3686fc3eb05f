using System.Numerics;
using Skyline.Ai;
using Skyline.Debugging;
using Skyline.Debugging.Replay;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Storage;
using Skyline.Metagame.Features.Economy;
using Skyline.Missions.Flow.Current;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Player;
using static Skyline.Play.Tests.Debugging.PanelDriver;

namespace Skyline.Play.Tests.Debugging;

public sealed class SnapshotScenarios : IDisposable
{
    private const string Snapshots = "Y Snapshot";

    private readonly DataFolder _folder = new(Directory.CreateTempSubdirectory("snapshots").FullName);
    private readonly GameDriver _game;

    public SnapshotScenarios() => _game = new GameDriver { PlaysCampaign = true, Debug = new DebugSession(_folder) };

    private string FileName => _folder.List(".txt")[0];

    private int Cash => _game.Service<IInventoryDecorator>().Cash.Value;

    private IUnit Hero => _game.Service<IPlayerProvider>().Player!;

    private IEnumerable<IUnit> Enemies => _game.Service<IActiveEnemyProvider>().ActiveEnemy.Select(static enemy => enemy.Unit);

    private float EnemyHealth => Enemies.Sum(static enemy => enemy.Health.CurrentHp);

    public void Dispose() => Directory.Delete(_folder.Path, recursive: true);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    [Trait("Length", "Long")]
    public void A_replay_ends_where_its_recording_did_at_any_frame_rate(bool fights)
    {
        Vector3 start = default, end = default;
        var (cash, health) = (0, 0f);
        var scenario = _game.Begin("replay")
            .Do("record", static () => Click(Snapshots, "Start Recording"))
            .Wait(0.1)
            .Until("the recording begins", () => _game.Service<IInputRecorder>().RecordedActions.Count > 0, within: 60)
            .Do("run", () =>
            {
                start = Hero.Body.Position;
                GameDriver.Press(Key.W);
            });

        // The fight is won before the recording ends, which then holds what a victory sets off.
        for (var round = 0; round < (fights ? 12 : 10); round++)
        {
            _ = fights ? Fight(scenario) : Swing(scenario, round);
        }

        PlayAtUnevenFrameRate(scenario
            .Do("save", () =>
            {
                end = Hero.Body.Position;
                health = EnemyHealth;
                cash = Cash;
                GameDriver.Release(Key.W);
                Click(Snapshots, "Stop Recording");
                Click("Cash", "Add +100000");
                Click(Snapshots, FileName[..^4]);
            })
            .Wait(0.1)
            .Until("the replay begins", () => _game.Service<IReplayService>().IsPlaying, within: 60)
            .Do("the player interferes", () => GameDriver.Press(Key.S)).Wait(5).Do("and lets go", () => GameDriver.Release(Key.S))
            .Until("it ends as the recording did", () => !_game.Service<IReplayService>().IsPlaying && Compare(), within: 40));

        bool Compare()
        {
            Assert.InRange(Vector3.Distance(start, end), fights ? 1f : 30f, float.MaxValue);
            Assert.InRange(Vector3.Distance(end, Hero.Body.Position), 0f, 0.01f);
            Assert.Equal((health, cash), (EnemyHealth, Cash));
            return _game.Service<IPlayerInputActivator>().IsActivePlayerInput;
        }
    }

    [Fact]
    public void A_configured_snapshot_loads_and_hides_a_file_of_its_name() => _game.Begin("configured")
        .Do("load", () =>
        {
            _folder.Write("All heroes at mission 15.txt", "damaged");
            Click(Snapshots, "Refresh");
            Click(Snapshots, "All heroes at mission 15");
        })
        .Wait(0.1)
        .Until("its mission runs", () => _game.Service<ICurrentMissionLoopProvider>().CurrentMissionLoop is not null, within: 60)
        .Expect("from its save", () => Read("Campaign Mission", "CurrentLevel") is 15 && Cash >= 100000)
        .Run();

    private static Scenario Swing(Scenario scenario, int round) => scenario
        .Do("jump and swing", () => GameDriver.Press(Key.Space, Key.LeftShift)).Wait(1.7)
        .Do("let go", () => GameDriver.Release(Key.Space, Key.LeftShift))
        .Do("turn", () => Runtime.Current.Input.RightStick = new Vector2(round % 3 == 0 ? -0.3f : 0.4f, 0f)).Wait(0.5)
        .Do("look ahead", () => Runtime.Current.Input.RightStick = default).Wait(0.8);

    private static void PlayAtUnevenFrameRate(Scenario scenario)
    {
        var random = new Random();
        using var game = new Runtime(seed: Scenario.Seed);
        using var player = new ScenarioPlayer(scenario, game);
        while (!player.IsOver)
        {
            game.Frame(random.Next(100) == 0 ? 0.15f : 0.006f + 0.03f * random.NextSingle());
        }

        player.ThrowIfFailed();
    }

    private Scenario Fight(Scenario scenario)
    {
        for (var blow = 0; blow < 8; blow++)
        {
            scenario
                .Do("turn to an enemy", () => _game.LookAlong((Enemies.FirstOrDefault() ?? Hero).Body.Position - Hero.Body.Position))
                .Do("strike", () => Runtime.Current.Input.Set(MouseButton.Left, true)).Wait(0.05)
                .Do("let go", () => Runtime.Current.Input.Set(MouseButton.Left, false)).Wait(0.25);
        }

        return scenario;
    }
}
