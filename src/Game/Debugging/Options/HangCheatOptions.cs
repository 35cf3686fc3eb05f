/*
 * Blocks the calling thread for 15 seconds at the press of a button, and stores a flag about hangs
 * on app pause that is offered through IHangCheatOptions.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Services.Watchdog;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Debugging.Options;

/// <summary>Freezes the game on purpose, for the watchdog to notice.</summary>
[DebugCategory("hang Test")]
public sealed class HangCheatOptions : ICheatOptions, IHangCheatOptions
{
    private static readonly TimeSpan Duration = TimeSpan.FromSeconds(15);

    [DebugOption("Generate hang On App Pause", 1)]
    public bool GenerateHangOnAppPause { get; set; }

    [DebugOption("Generate hang")]
    public void GenerateHang()
    {
        // Logged first, because this thread can do nothing more until the sleep ends.
        DevLogs.Log("Generate hang on the UI thread");
        Thread.Sleep(Duration);
    }
}
