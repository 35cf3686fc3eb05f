/*
 * Checks how a scenario player reports steps that fail and scenarios that were not finished. Each
 * case builds a scenario with one failing step, drives the player frame by frame until it is over,
 * and compares the error message and the screenshots taken.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Scenarios;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Scenarios;

public sealed class ScenarioTests : GameTest
{
    /// <summary>
    /// Notes the frame with each name, so that a test can tell when a picture was taken.
    /// </summary>
    private sealed class Album : List<string>, IScreenshotTaker
    {
        public void Take(string name) => Add($"{name} ({Runtime.Current.Clock.Frame})");
    }

    /// <summary>
    /// The opening screenshot is step 1 in frame 1, so the step under test begins in frame 2. Half
    /// a second is 30 frames, hence frame 32 for "until"; "always" sees its condition turn false in
    /// that same frame.
    /// </summary>
    [Theory]
    [InlineData("fails", "s: fails (step 2, frame 2): broken")]
    [InlineData("task", "s: task (step 2, frame 4): broken")]
    [InlineData("until", "s: until (step 2, frame 32): It did not happen within 0.5 s.")]
    [InlineData("expect", "s: expect (step 2, frame 2): It is not so.")]
    [InlineData("always", "s: always (step 2, frame 32): It was no longer so after 0.50 s.")]
    [InlineData("log", "s: log (step 2, frame 2): The game logged an error: broken")]
    public void A_failure_names_its_step_and_takes_a_screenshot(string kind, string message)
    {
        var scenario = new Scenario("s").Screenshot("start");
        _ = kind switch
        {
            "fails" => scenario.Do(kind, static () => throw new InvalidOperationException("broken")),
            "task" => scenario.Do(kind, Fail),
            "until" => scenario.Until(kind, static () => false, within: 0.5),
            "expect" => scenario.Expect(kind, static () => false),
            "always" => scenario.Always(kind, seconds: 1, () => Game.Clock.Frame < 32),
            _ => scenario.Do(kind, static () => Log.Error("broken")),
        };

        var album = new Album();
        // The wait comes after the failing step, so the player must end without reaching it.
        using var player = new ScenarioPlayer(scenario.Wait(1), Game, album);
        while (!player.IsOver)
        {
            Frames(1);
        }

        Assert.Equal(message, Assert.Throws<ScenarioException>(player.ThrowIfFailed).Message);
        // The loop stops in the frame of the failure, so the clock still shows the number in the
        // last picture's name.
        Assert.Equal(["s - start (1)", $"s - failed ({Game.Clock.Frame})"], album);

        async Task Fail()
        {
            // Waiting first makes the error arrive through the task instead of from the call
            // itself.
            await Game.Tasks.NextFrame();
            throw new InvalidOperationException("broken");
        }
    }

    [Fact]
    public void An_aborted_scenario_has_not_passed()
    {
        using var player = new ScenarioPlayer(new Scenario("s").Wait(1), Game);
        // Three frames are far less than the one second to wait, so the scenario is neither failed
        // nor finished, and that must count as an error too.
        Frames(3);
        Assert.Contains("broken off", Assert.Throws<ScenarioException>(player.ThrowIfFailed).Message);
    }
}
