namespace Skyline.Services.Watchdog;

/// <summary>Watches the main thread during platform calls that may block it.</summary>
public interface IHangWatchdogService
{
    /// <summary>The place names the call in a report.</summary>
    void Start(string place);

    void Stop();
}
