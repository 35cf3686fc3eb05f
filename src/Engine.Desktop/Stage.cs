using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenarios;

namespace Skyline.Engine.Desktop;

/// <summary>
/// Runs scenarios headless by default. SKYLINE_WATCH=1 shows them in a window; SKYLINE_SCREENSHOTS=FOLDER saves their screenshots.
/// </summary>
public static class Stage
{
    public static void Play(Scenario scenario, int width = 1280, int height = 720, float frameTime = Scenario.FrameTime)
    {
        var folder = Environment.GetEnvironmentVariable("SKYLINE_SCREENSHOTS");
        var isWatched = Environment.GetEnvironmentVariable("SKYLINE_WATCH") == "1";
        if (string.IsNullOrEmpty(folder) && !isWatched)
        {
            scenario.Play(frameTime);
            return;
        }

        using var game = new Runtime(new ManualTimeSource(), seed: Scenario.Seed);
        using var window = new GameWindow(
            game,
            new WindowSettings
            {
                Title = scenario.Name, Width = width, Height = height, FrameTime = frameTime, IsSilent = true,
                DrawsOnlyScreenshots = !isWatched,
            });
        using var player = new ScenarioPlayer(scenario, game, string.IsNullOrEmpty(folder) ? null : new ScreenshotFolder(window, folder));
        while (!player.IsOver && !GameWindow.IsClosed)
        {
            window.Frame();
        }

        player.ThrowIfFailed();
    }

    private sealed class ScreenshotFolder(IScreenshotTaker window, string folder) : IScreenshotTaker
    {
        public void Take(string name)
        {
            Directory.CreateDirectory(folder);
            window.Take(Path.Combine(folder, string.Join('_', name.Split(Path.GetInvalidFileNameChars())) + ".png"));
        }
    }
}
