namespace Skyline.Services.Watchdog;

/// <summary>Hears what happens during a watch.</summary>
public interface IHangWatchdogCallback
{
    /// <summary>Comes on another thread while the game's own is blocked: it may touch nothing of the game.</summary>
    void OnAppNotResponding(string message, string stackTrace, string place);

    void OnAppPause();

    void OnAppResume();
}
