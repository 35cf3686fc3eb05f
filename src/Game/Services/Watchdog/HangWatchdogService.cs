using Skyline.Metagame.Core.Configuration.Monitoring;
using Skyline.Services.Device;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Watchdog;

/// <summary>Starts hang detection if that is configured for the device's memory size.</summary>
public sealed class HangWatchdogService(
    IHangWatchdogConfiguration configuration, IHangDetector detector, DeviceSpecs device, IHangCheatOptions? cheatOptions = null)
    : IHangWatchdogService
{
    private readonly HangWatchdogCallback _callback = new(configuration, detector, device, cheatOptions);

    private bool IsEnabled => configuration.IsEnabled && device.SystemMemory < configuration.DisableForDeviceRAMInMb;

    public void Start(string place)
    {
        if (IsEnabled)
        {
            detector.StartHangWatchdog(configuration.HangTimeoutMs, _callback, place);
            DevLogs.Log("HangWatchdogService started");
        }
    }

    public void Stop()
    {
        if (IsEnabled)
        {
            detector.StopHangWatchdog();
            DevLogs.Log("HangWatchdogService stopped");
        }
    }
}
