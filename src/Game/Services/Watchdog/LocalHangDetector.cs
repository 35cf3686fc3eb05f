using System.Diagnostics;
using Skyline.Engine.Composition;
using Skyline.Engine.Running;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Watchdog;

/// <summary>Notices on a computer that no frames come.</summary>
public sealed class LocalHangDetector(Runtime runtime) : IHangDetector, ITick, IDisposable
{
    private HangWatch? _watch;
    private System.Threading.Timer? _looks;

    public void StartHangWatchdog(int timeoutMs, IHangWatchdogCallback callback, string place)
    {
        StopHangWatchdog();
        _watch = new HangWatch(timeoutMs, callback, place);
        _looks = new System.Threading.Timer(Look, _watch, HangWatch.MillisecondsBetweenLooks, HangWatch.MillisecondsBetweenLooks);
        runtime.FocusChanged += TellFocus;
    }

    public void StopHangWatchdog()
    {
        runtime.FocusChanged -= TellFocus;
        _looks?.Dispose();
        (_watch, _looks) = (null, null);
    }

    /// <summary>
    /// Refuses. On a computer frames also stay away while the window is dragged or a slow disk is read, and the system itself
    /// lets the player end a program that hangs.
    /// </summary>
    public void KillApp() => DevLogs.LogWarning("The game is not ended for its hang: on a computer the player decides that.");

    public void Tick() => _watch?.CountFrame();

    public void Dispose() => StopHangWatchdog();

    private static void Look(object? watch)
    {
        if (!Debugger.IsAttached)
        {
            ((HangWatch)watch!).Look();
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
