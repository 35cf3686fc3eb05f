/*
 * Plays a scenario's steps in order within the game's input phase, finishing at most one per
 * frame. Advance polls the current step with the unscaled seconds since its first poll; an
 * exception or a logged error goes to Fail, which ends the run. The owner runs frames until
 * IsOver, then calls ThrowIfFailed, and disposes the player to detach it from the log.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Scenarios;

/// <summary>Advances a scenario at the start of each frame of a running game. An error in the log fails the scenario.</summary>
public sealed class ScenarioPlayer : IDisposable
{
    private readonly Scenario _scenario;
    private readonly Runtime _game;
    private readonly IScreenshotTaker? _screenshots;
    private ScenarioException? _failure;
    /// <summary>
    /// Null between steps, so a step's first poll sees 0 seconds.
    /// </summary>
    private double? _stepBegan;
    private int _step;

    public ScenarioPlayer(Scenario scenario, Runtime game, IScreenshotTaker? screenshots = null)
    {
        _scenario = scenario;
        _game = game;
        _screenshots = screenshots;
        Log.Written += OnLog;
        game.On(FramePhase.Input, Advance);
    }

    public bool IsOver => _failure is not null || _step == _scenario.Steps.Count;

    /// <summary>The scenario and its current step, for display.</summary>
    public string Caption => IsOver ? _scenario.Name : $"{_scenario.Name}: {_scenario.Steps[_step].Name}";

    public void ThrowIfFailed()
    {
        // Stopping before the last step counts as a failure too.
        if (!IsOver)
        {
            Fail("It was broken off.");
        }

        if (_failure is not null)
        {
            throw _failure;
        }
    }

    public void Dispose() => Log.Written -= OnLog;

    private void Advance()
    {
        if (IsOver)
        {
            return;
        }

        var step = _scenario.Steps[_step];
        var now = _game.Clock.UnscaledTime;
        _stepBegan ??= now;
        try
        {
            if (step.Screenshot is { } screenshot)
            {
                _screenshots?.Take($"{_scenario.Name} - {screenshot}");
            }

            if (step.Advance(now - _stepBegan.Value))
            {
                _step++;
                _stepBegan = null;
            }
        }
        catch (Exception error)
        {
            // A ScenarioException explains itself, so only its message is kept; other errors stay
            // attached as the cause.
            Fail(error.Message, error is ScenarioException ? null : error);
        }
    }

    private void OnLog(LogLevel level, string line)
    {
        if (level == LogLevel.Error && !IsOver)
        {
            Fail($"The game logged an error: {line}");
        }
    }

    private void Fail(string why, Exception? error = null)
    {
        // Caption must be read before the failure is set, since IsOver would then drop the step's
        // name from it.
        _failure = new ScenarioException($"{Caption} (step {_step + 1}, frame {_game.Clock.Frame}): {why}", error);
        _screenshots?.Take($"{_scenario.Name} - failed");
    }
}
