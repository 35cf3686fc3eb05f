namespace Skyline.Services.Watchdog;

/// <summary>The debug panel's means to try the watchdog.</summary>
public interface IHangCheatOptions
{
    bool GenerateHangOnAppPause { get; }

    void GenerateHang();
}
