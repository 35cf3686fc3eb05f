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

    /// <summary>Doesn't wait for the main thread, but for the log's last lines.</summary>
    public void KillApp()
    {
        DevLogs.LogWarning("The game hangs, and is ended.");
        Environment.Exit(1);
    }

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
