using Skyline.Metagame.Core.Configuration.Monitoring;
using Skyline.Services.Device;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Watchdog;

/// <summary>Logs a hang, and asks for the game's end where the configuration wants that for so little memory.</summary>
internal sealed class HangWatchdogCallback(
    IHangWatchdogConfiguration configuration, IHangDetector detector, DeviceFigures device, IHangCheatOptions? cheatOptions)
    : IHangWatchdogCallback
{
    public void OnAppNotResponding(string message, string stackTrace, string place)
    {
        DevLogs.LogWarning($"HangWatchdogCallback: not responding in {place}. {message}");
        if (configuration.KillAppOnTrigger && device.SystemMemory < configuration.DisableKillAppForDeviceRAMInMb)
        {
            detector.KillApp();
        }
    }

    public void OnAppPause()
    {
        DevLogs.Log("HangWatchdogCallback: paused");
        if (cheatOptions is { GenerateHangOnAppPause: true })
        {
            cheatOptions.GenerateHang();
        }
    }

    public void OnAppResume() => DevLogs.Log("HangWatchdogCallback: resumed");
}
