using System.Diagnostics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Watchdog;

/// <summary>Desktop hang detector based on missing frames.</summary>
public sealed class LocalHangDetector(Runtime runtime) : IHangDetector, ITick, IDisposable
{
    private HangWatch? _watch;
    private System.Threading.Timer? _timer;

    public void StartHangWatchdog(int timeoutMs, IHangWatchdogCallback callback, string place)
    {
        StopHangWatchdog();
        _watch = new HangWatch(timeoutMs, callback, place);
        _timer = new System.Threading.Timer(Poll, _watch, HangWatch.PollIntervalMs, HangWatch.PollIntervalMs);
        runtime.FocusChanged += TellFocus;
    }

    public void StopHangWatchdog()
    {
        runtime.FocusChanged -= TellFocus;
        _timer?.Dispose();
        _watch = null;
        _timer = null;
    }

    /// <summary>
    /// Does not kill: on desktop, frames also stall during window drags and slow disk reads, and the OS already lets the player end a hung
    /// program.
    /// </summary>
    public void KillApp() => DevLogs.LogWarning("The game is not ended for its hang: on a computer the player decides that.");

    public void Tick() => _watch?.CountFrame();

    public void Dispose() => StopHangWatchdog();

    private static void Poll(object? watch)
    {
        if (!Debugger.IsAttached)
        {
            ((HangWatch)watch!).Poll();
        }
    }

    private void TellFocus()
    {
        if (runtime.HasFocus)
        {
            _watch?.Callback.OnAppResume();
        }
        else
        {
            _watch?.Callback.OnAppPause();
        }
    }
}
