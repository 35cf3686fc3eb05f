using System.Diagnostics;
using Skyline.Content.Startup;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Signals;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Chain;

/// <summary>Prints the time from process start to the first playable frame, then exits.</summary>
internal static class StartWatch
{
    public static void Begin(Runtime runtime, GameStart game) => game.Services?.Resolve<SignalBus>().Subscribe<LoginCompleteSignal>(
        () => runtime.Tasks.Run(Report(runtime, game.Services.Resolve<GameOpening>()), "Timing the start"));

    private static async Task Report(Runtime runtime, GameOpening opening)
    {
        await runtime.Tasks.Until(() => opening.IsOver);
        await runtime.Tasks.EndOfFrame();
        using var process = Process.GetCurrentProcess();
        var seconds = (DateTime.Now - process.StartTime).TotalSeconds;
        Log.Print(
            $"Playable after {seconds:F2} s, with {process.TotalProcessorTime.TotalSeconds:F1} s of processor time "
            + $"and at most {process.PeakWorkingSet64 >> 20} MB");
        runtime.Quit();
    }
}
