using System.Numerics;
using Skyline.Debugging;
using Skyline.Debugging.Replay;
using Skyline.Debugging.Snapshots;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Storage;
using Skyline.Metagame.Features.Economy;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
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

    private Vector3 Position => _game.Service<IPlayerProvider>().Player!.Body.Position;

    public void Dispose() => Directory.Delete(_folder.Path, recursive: true);

    [Fact]
    [Trait("Length", "Long")]
    public void A_replay_ends_where_its_recording_did()
    {
        Vector3 start = default, end = default;
        var cash = 0;
        var scenario = _game.Begin("replay")
            .Do("record", () =>
            {
                Click(Snapshots, "Start Recording");
                _game.Debug!.Recording = (GameSnapshot)_game.Debug.Recording! with { RandomSeed = $"{Scenario.Seed}" };
            })
            .Wait(0.1)
            .Until("the recording begins", () => _game.Service<IInputRecorder>().RecordedActions.Count > 0, within: 60)
            .Do("run", () =>
            {
                (start, cash) = (Position, Cash);
                GameDriver.Press(Key.W);
            });
        for (var round = 0; round < 10; round++)
        {
            var turn = new Vector2(round % 3 == 0 ? -0.3f : 0.4f, 0f);
            scenario.Do("jump and swing", () => GameDriver.Press(Key.Space, Key.LeftShift)).Wait(1.7)
                .Do("let go", () => GameDriver.Release(Key.Space, Key.LeftShift))
                .Do("turn", () => Runtime.Current.Input.RightStick = turn).Wait(0.5)
                .Do("look ahead", () => Runtime.Current.Input.RightStick = default).Wait(0.8);
        }

        scenario.Do("stop", () => GameDriver.Release(Key.W)).Wait(2)
            .Do("save", () =>
            {
                end = Position;
                Click(Snapshots, "Stop Recording");
                Click("Cash", "Add +100000");
                Click(Snapshots, FileName[..^4]);
            })
            .Wait(0.1)
            .Until("the replay begins", () => _game.Service<IReplayService>().IsPlaying, within: 60)
            .Do("the player interferes", () => GameDriver.Press(Key.S)).Wait(5).Do("and lets go", () => GameDriver.Release(Key.S))
            .Until("it ends", () => !_game.Service<IReplayService>().IsPlaying, within: 40)
            .Wait(2)
            .Do("compare", () =>
            {
                Assert.InRange(Vector3.Distance(start, end), 30f, float.MaxValue);
                Assert.InRange(Vector3.Distance(end, Position), 0f, 1f);
                Assert.Equal(cash, Cash);
                Assert.True(_game.Service<IPlayerInputActivator>().IsActivePlayerInput);
            })
            .Play();
    }
}
