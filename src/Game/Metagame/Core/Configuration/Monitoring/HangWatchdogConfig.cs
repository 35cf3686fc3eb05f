namespace Skyline.Metagame.Core.Configuration.Monitoring;

/// <summary>When the watchdog guards against a frozen game.</summary>
public sealed class HangWatchdogConfig
{
    public bool IsEnabled { get; set; }

    /// <summary>Devices with this much memory or more go without a watchdog.</summary>
    public int DisableForDeviceRAMInMb { get; set; } = 3072;

    public int HangTimeoutMs { get; set; } = 3000;

    public bool KillAppOnTrigger { get; set; }

    /// <summary>On devices with this much memory or more a frozen game is never ended.</summary>
    public int DisableKillAppForDeviceRAMInMb { get; set; } = 3072;
}
