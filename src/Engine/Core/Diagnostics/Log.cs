namespace Skyline.Engine.Core.Diagnostics;

/// <summary>
/// The game's log: every line goes to the listeners. Where there are none, warnings, errors and what was asked for go to the console.
/// </summary>
public static class Log
{
    /// <summary>Raised for every line; tests and scripted play use it to catch errors.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>Hears every entry without taking it from the console.</summary>
    internal static event Action<LogLevel, string>? Observed;

    /// <summary>The minimum level that is written.</summary>
    public static LogLevel Threshold { get; set; } = LogLevel.Info;

    public static void Info(string message) => Write(LogLevel.Info, message);

    /// <summary>For what an option of the command line has asked for.</summary>
    public static void Print(string message) => Write(LogLevel.Info, message, isAskedFor: true);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    /// <summary>Logs an error that ended one call, naming where it happened.</summary>
    public static void Error(string where, Exception error) => Write(LogLevel.Error, $"{where}: {error}");

    /// <summary>For what the console is told in another way, or needn't know.</summary>
    public static void Record(LogLevel level, string message) => Observed?.Invoke(level, message);

    private static void Write(LogLevel level, string message, bool isAskedFor = false)
    {
        if (level < Threshold)
        {
            return;
        }

        Observed?.Invoke(level, message);
        var listeners = Written;
        if (listeners is not null)
        {
            listeners(level, message);
        }
        else if (level > LogLevel.Info || isAskedFor)
        {
            WriteToConsole(level, message);
        }
    }

    private static void WriteToConsole(LogLevel level, string message)
    {
        try
        {
            (level == LogLevel.Error ? Console.Error : Console.Out).WriteLine($"[{level}] {message}");
        }
        catch (IOException)
        {
            // It may go to a file on a full disk, or to a terminal that was closed: no reason to end a game.
        }
    }
}
