namespace Skyline.Services.Watchdog;

/// <summary>
/// One watch over the game's frames. It counts its own looks and not the time: while the computer sleeps or the whole program
/// is held, nobody looks, and so neither is taken for a hang.
/// </summary>
public sealed class HangWatch(int timeoutMs, IHangWatchdogCallback callback, string place)
{
    public const int MillisecondsBetweenLooks = 100;

    private int _looksWithoutFrame;

    public IHangWatchdogCallback Callback => callback;

    public void CountFrame() => Volatile.Write(ref _looksWithoutFrame, 0);

    /// <summary>From any thread. Each hang is reported once.</summary>
    public void Look()
    {
        if (Interlocked.Increment(ref _looksWithoutFrame) == timeoutMs / MillisecondsBetweenLooks + 1)
        {
            callback.OnAppNotResponding($"No frame has come for {timeoutMs} ms.", stackTrace: "", place);
        }
    }
}
