namespace Skyline.Services.Watchdog;

/// <summary>
/// Detects missing frames. It counts its own polls rather than elapsed time, so system sleep or a suspended process is not mistaken for a
/// hang.
/// </summary>
public sealed class HangWatch(int timeoutMs, IHangWatchdogCallback callback, string place)
{
    public const int PollIntervalMs = 100;

    private int _pollsWithoutFrame;

    public IHangWatchdogCallback Callback => callback;

    public void CountFrame() => Volatile.Write(ref _pollsWithoutFrame, 0);

    /// <summary>Thread-safe. Each hang is reported once.</summary>
    public void Poll()
    {
        if (Interlocked.Increment(ref _pollsWithoutFrame) == timeoutMs / PollIntervalMs + 1)
        {
            callback.OnAppNotResponding($"No frame has come for {timeoutMs} ms.", stackTrace: "", place);
        }
    }
}
