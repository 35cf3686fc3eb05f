using Skyline.Metagame.Core.Configuration.Monitoring;
using Skyline.Services.Device;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Services.Watchdog;

/// <summary>Has the device watch for hangs, where the configuration wants that for so little memory.</summary>
public sealed class HangWatchdogService(
    IHangWatchdogConfiguration configuration, IHangDetector detector, DeviceFigures device, IHangCheatOptions? cheatOptions = null)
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
