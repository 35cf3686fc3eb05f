namespace Skyline.Metagame.Core.Configuration.Monitoring;

/// <summary>Reads when the watchdog guards against a frozen game.</summary>
public interface IHangWatchdogConfiguration
{
    bool IsEnabled { get; }

    int DisableForDeviceRAMInMb { get; }

    int HangTimeoutMs { get; }

    bool KillAppOnTrigger { get; }

    int DisableKillAppForDeviceRAMInMb { get; }
}
