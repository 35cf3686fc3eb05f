/*
 * Serves the watchdog settings exactly as stored, through one private shortcut to their section.
 * Comparing the memory limits with a device's memory is left to the caller.
 */
namespace Skyline.Metagame.Core.Configuration.Monitoring;

/// <inheritdoc cref="IHangWatchdogConfiguration"/>
public sealed class HangWatchdogConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IHangWatchdogConfiguration
{
    public bool IsEnabled => Watchdog.IsEnabled;

    public int DisableForDeviceRAMInMb => Watchdog.DisableForDeviceRAMInMb;

    public int HangTimeoutMs => Watchdog.HangTimeoutMs;

    public bool KillAppOnTrigger => Watchdog.KillAppOnTrigger;

    public int DisableKillAppForDeviceRAMInMb => Watchdog.DisableKillAppForDeviceRAMInMb;

    /// <summary>
    /// Evaluated at each access, so the view keeps no section of its own.
    /// </summary>
    private HangWatchdogConfig Watchdog => Config.HangWatchdog;
}
