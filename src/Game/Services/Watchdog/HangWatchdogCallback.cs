using Skyline.Metagame.Core.Configuration.Monitoring;
using Skyline.Services.Device;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Watchdog;

/// <summary>Logs a hang and kills the app if that is configured for the device's memory size.</summary>
internal sealed class HangWatchdogCallback(
    IHangWatchdogConfiguration configuration, IHangDetector detector, DeviceSpecs device, IHangCheatOptions? cheatOptions)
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
