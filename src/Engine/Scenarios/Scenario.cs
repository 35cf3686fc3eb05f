using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Storage;

namespace Skyline.Engine.Scenarios;

/// <summary>
/// A scripted play test: named steps and expectations on the running game. Each step starts in a new frame. The same scenario runs headless
/// or in a window.
/// </summary>
public sealed class Scenario(string name)
{
    public const float FrameTime = 1f / 60f;

    /// <summary>Fixed random seed, so that scenarios are repeatable. SKYLINE_SEED=2 plays them with other random numbers.</summary>
    public static readonly Guid Seed =
        new($"5ca1ab1e-0000-4000-8000-{int.Parse(Environment.GetEnvironmentVariable("SKYLINE_SEED") ?? "1"):x12}");

    private readonly List<ScenarioStep> _steps = [];

    public string Name { get; } = name;

    internal IReadOnlyList<ScenarioStep> Steps => _steps;

    public Scenario Do(string what, Action act) => Add(what, _ =>
    {
        act();
        return true;
    });

    /// <summary>Starts a task and waits for it.</summary>
    public Scenario Do(string what, Func<Task> act, double within = 30)
    {
        Task? running = null;
        return Add(what, seconds =>
        {
            running ??= act();
            if (!running.IsCompleted)
            {
                return NotYet(seconds, within);
            }

            var ended = running;
            running = null;
            ended.GetAwaiter().GetResult();
            return true;
        });
    }

    /// <summary>Lets the game run, also while it is paused.</summary>
    public Scenario Wait(double seconds) => Add($"wait for {seconds} s", passed => passed + Clock.Tolerance >= seconds);

    public Scenario Until(string what, Func<bool> condition, double within = 10) =>
        Add(what, seconds => condition() || NotYet(seconds, within));

    public Scenario Expect(string what, Func<bool> condition) =>
        Add(what, _ => condition() ? true : throw new ScenarioException("It is not so."));

    /// <summary>Checks a condition on every frame for a duration.</summary>
    public Scenario Always(string what, double seconds, Func<bool> condition) =>
        Add(
            what,
            passed => condition()
                ? passed + Clock.Tolerance >= seconds
                : throw new ScenarioException($"It was no longer so after {passed:0.00} s."));

    /// <summary>Takes a screenshot when run in a window.</summary>
    public Scenario Screenshot(string name)
    {
        _steps.Add(new ScenarioStep($"screenshot '{name}'", static _ => true, name));
        return this;
    }

    /// <summary>Runs all steps headless at full speed, even if screenshots are asked for; throws on failure.</summary>
    public void Play(float frameTime = FrameTime) => Play(new Preferences(), frameTime);

    /// <summary>Plays with what an earlier run has saved.</summary>
    public void Play(Preferences preferences, float frameTime = FrameTime)
    {
        using var game = new Runtime(new ManualTimeSource(), preferences, Seed);
        using var player = new ScenarioPlayer(this, game);
        while (!player.IsOver)
        {
            game.Frame(frameTime);
        }

        player.ThrowIfFailed();
    }

    private static bool NotYet(double seconds, double within) =>
        seconds < within ? false : throw new ScenarioException($"It did not happen within {within} s.");

    private Scenario Add(string what, Func<double, bool> advance)
    {
        _steps.Add(new ScenarioStep(what, advance));
        return this;
    }
}
