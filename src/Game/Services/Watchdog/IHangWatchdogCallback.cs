namespace Skyline.Services.Watchdog;

/// <summary>Receives the watchdog's reports.</summary>
public interface IHangWatchdogCallback
{
    /// <summary>Called on another thread while the main thread is blocked: must not touch game state.</summary>
    void OnAppNotResponding(string message, string stackTrace, string place);

    void OnAppPause();

    void OnAppResume();
}
