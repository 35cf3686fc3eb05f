using System.CommandLine;
using System.Runtime.InteropServices;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Desktop;
using Skyline.Engine.Storage;
using Skyline.Storage;

/// <summary>Runs the engine in a window, as the command line asks.</summary>
internal sealed class Session(SessionOptions options, ParseResult parsed)
{
    public DataFolder Data { get; } =
        parsed.GetValue(options.Data) is { } folder ? new DataFolder(folder) : DataFolder.ForCurrentUser("SkylineSquad");

    /// <summary>Returns the exit code.</summary>
    /// <param name="prepare">Runs before the window opens, and returns what to do once it is open.</param>
    public int Run(Func<Runtime, Action<GameWindow>> prepare)
    {
        if (!Data.TryClaim())
        {
            StartupError.Show(Data.ClaimedElsewhere);
            return 1;
        }

        var log = new LogFile(Data, new SystemTimeSource());
        Log.Record(LogLevel.Info, $"Version {AppVersion.WithCommit} on {RuntimeInformation.OSDescription}");
        try
        {
            Play(prepare);
            return 0;
        }
        catch (Exception error) when (error is DllNotFoundException or BadImageFormatException)
        {
            StartupError.Show(
                "The game needs Windows for x64, Linux for x64 with glibc 2.35 or newer, or macOS 15: "
                + "its graphics library can't be loaded here.");
            return 1;
        }
        catch (Exception error)
        {
            Log.Record(LogLevel.Error, $"The game has crashed: {error}");
            throw;
        }
        finally
        {
            log.Dispose();
            Data.Release();
        }
    }

    private void Play(Func<Runtime, Action<GameWindow>> prepare)
    {
        var runtime = new Runtime(new SystemTimeSource(), new Preferences(Data));

        // Heard until the runtime has saved: a logout sends several signals.
        using var signals = new ExitSignals(runtime.Quit);
        using var ending = runtime;
        runtime.SystemLanguage = SystemLocale.OfUser().Language ?? runtime.SystemLanguage;
        var begin = prepare(runtime);
        using var window = new GameWindow(runtime, options.ReadWindow(parsed));
        MemoryReturn.AfterEachLoad(runtime);
        begin(window);

        parsed.GetValue(options.Script)?.Play(runtime);
        if (parsed.GetValue(options.Tour) is [_, ..] tour)
        {
            CameraTour.Begin(runtime, window, tour, parsed.GetValue(options.Fly));
        }

        var meter = parsed.GetValue(options.Measure) is > 0 and var first ? new FrameMeter(runtime, first) : null;
        window.Run();
        meter?.Report();
    }
}
