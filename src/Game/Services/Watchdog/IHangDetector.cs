namespace Skyline.Services.Watchdog;

/// <summary>Platform support for detecting a blocked main thread and killing the app.</summary>
public interface IHangDetector
{
    /// <summary>Replaces any running watchdog.</summary>
    void StartHangWatchdog(int timeoutMs, IHangWatchdogCallback callback, string place);

    void StopHangWatchdog();

    void KillApp();
}
