using System.Collections.Concurrent;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Time;

namespace Skyline.Engine.Storage;

/// <summary>
/// Keeps the logs of this run and of the last one beside the saved game, for whoever reports a fault. A thread of its own writes each line
/// at once: a crash loses hardly any, and a slow disk delays no frame.
/// </summary>
public sealed class LogFile : IDisposable
{
    private const string Current = "log.txt";
    private const string Former = "log.former.txt";

    /// <summary>In characters: about a day of play.</summary>
    private const int LongestFile = 5_000_000;

    /// <summary>Lines that wait for a disk that doesn't answer; later ones are lost.</summary>
    private const int MostWaiting = 10_000;

    private readonly BlockingCollection<(DateTime Time, LogLevel Level, string Message)?> _lines = new(MostWaiting);
    private readonly DataFolder _folder;
    private readonly ITimeSource _clock;
    private readonly Thread _writer;

    public LogFile(DataFolder folder, ITimeSource clock)
    {
        _folder = folder;
        _clock = clock;
        _writer = new Thread(WriteLines) { IsBackground = true, Name = "Log" };
        _writer.Start();
        Log.Observed += Add;
        AppDomain.CurrentDomain.UnhandledException += RecordCrash;
        AppDomain.CurrentDomain.ProcessExit += Finish;
    }

    /// <summary>Waits for the last lines, but not for a disk that doesn't answer.</summary>
    public void Dispose()
    {
        AppDomain.CurrentDomain.ProcessExit -= Finish;
        AppDomain.CurrentDomain.UnhandledException -= RecordCrash;
        Log.Observed -= Add;
        _lines.TryAdd(null);
        _writer.Join(TimeSpan.FromSeconds(5));
    }

    private void Add(LogLevel level, string message) => _lines.TryAdd((_clock.LocalNow, level, message));

    private void RecordCrash(object sender, UnhandledExceptionEventArgs crash)
    {
        Add(LogLevel.Error, $"The game has crashed: {crash.ExceptionObject}");
        Dispose();
    }

    private void Finish(object? sender, EventArgs e) => Dispose();

    private void WriteLines()
    {
        var minute = -1;
        var errors = new HashSet<string>();

        // The last run's file makes room as a full one does.
        var length = LongestFile;
        while (_lines.Take() is var (time, level, message))
        {
            if (minute != time.Minute)
            {
                minute = time.Minute;
                errors.Clear();
            }

            // One that returned with every frame would push out what led to it.
            if (level != LogLevel.Info && !errors.Add(message))
            {
                continue;
            }

            if (length >= LongestFile)
            {
                length = 0;
                Try(() => _folder.Rename(Current, Former));
            }

            // The folder's path may tell the player's name.
            var line = $"{time:HH:mm:ss} [{level}] {message.Replace(_folder.Path, ".", StringComparison.Ordinal)}\n";
            length += line.Length;
            Try(() =>
            {
                if (_folder.HasRoomToSpare(line.Length))
                {
                    _folder.Append(Current, line);
                }
            });
        }
    }

    /// <summary>On a full disk or in a read-only folder the game plays on without.</summary>
    private static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }
    }
}
