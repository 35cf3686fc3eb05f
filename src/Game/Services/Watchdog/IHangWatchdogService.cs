namespace Skyline.Services.Watchdog;

/// <summary>Watches the game's thread around calls of the platform that may freeze it.</summary>
public interface IHangWatchdogService
{
    /// <summary>The place names the call in a report.</summary>
    void Start(string place);

    void Stop();
}
