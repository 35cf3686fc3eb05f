namespace Skyline.Services.Watchdog;

/// <summary>The device's means to notice that the game's thread is blocked, and to end the game.</summary>
public interface IHangDetector
{
    /// <summary>Replaces a watch that runs.</summary>
    void StartHangWatchdog(int timeoutMs, IHangWatchdogCallback callback, string place);

    void StopHangWatchdog();

    void KillApp();
}
