using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Skills.Traversal.Evading;
using Skyline.Skills.Traversal.Swinging;
using Skyline.TestSupport;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>How many frames, at 60 a second, follow the one of a key press until its effect shows.</summary>
public sealed class ResponseScenarios(ITestOutputHelper output)
{
    private readonly GameDriver _player = new();
    private Vector3 _start;

    [Fact]
    public void Every_key_is_answered_within_a_few_frames()
    {
        var swings = new SwingRecorder(_player);
        var scenario = _player.Begin("Response");
        Measure(scenario, "the run begins", Key.W, () => _player.Position.Flat() != _start.Flat(), frames: 3);
        Measure(scenario, "the dodge begins", Key.LeftShift, () => _player.Skill == nameof(EvadeSkill), frames: 3);
        Measure(scenario, "the jump begins", Key.Space, () => _player.Skill == nameof(WebSwingingSkill), frames: 3);
        Measure(scenario, "the feet leave the ground", Key.Space, () => _player.Position.Y > _start.Y + 0.05f, frames: 4);
        Measure(scenario, "the first strand holds", Key.Space, () => swings.Sample() == 1, frames: 35);
        Measure(scenario, "the zip begins", Key.E, () => _player.Skill == "WebZipSkill", frames: 3);
        Measure(scenario, "the zip moves him", Key.E, () => Vector3.Distance(_player.Position, _start) > 0.05f, frames: 12);
        Stage.Play(scenario);
    }

    private void Measure(Scenario scenario, string what, Key key, Func<bool> hasHappened, int frames)
    {
        var street = StreetLine.Find(GameDriver.Plan, 3).First();
        var count = -1;
        _player.Stand(scenario, () => street.Start.ToVector3(), () => street.Direction.ToVector3())
            .Wait(1)
            .Do($"press {key}", () =>
            {
                _start = _player.Position;
                GameDriver.Press(key);
            })
            .Until(what, () => ++count >= 0 && hasHappened(), within: 2)
            .Do("let go", () => GameDriver.Release(key))
            .Do("report", () => output.WriteLine($"{what}: {count} frames"))
            .Do($"{what} in time", () => Assert.InRange(count, 0, frames))
            .Until("he has finished", () => _player.Skill == "", within: 4);
    }
}
