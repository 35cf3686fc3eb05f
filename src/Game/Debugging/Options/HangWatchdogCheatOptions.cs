/*
 * Forwards two panel buttons to the hang watchdog service and keeps no running state, so the
 * service decides what a repeated press does.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Services.Watchdog;

namespace Skyline.Debugging.Options;

/// <summary>Starts and stops the hang watchdog.</summary>
[DebugCategory("hang Watch Dog")]
public sealed class HangWatchdogCheatOptions(IHangWatchdogService watchdog) : ICheatOptions
{
    [DebugOption("Start")]
    public void Start() => watchdog.Start("Cheats");

    [DebugOption("Stop")]
    public void Stop() => watchdog.Stop();
}
