namespace Skyline.Services.Watchdog;

/// <summary>Debug panel options for testing the watchdog.</summary>
public interface IHangCheatOptions
{
    bool GenerateHangOnAppPause { get; }

    void GenerateHang();
}
