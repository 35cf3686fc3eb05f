using Skyline.Configuration.Remote;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Configuration.Settings;

/// <summary>The timing of the offer to revive.</summary>
public sealed class ReviveSettings : RemoteSettings
{
    /// <summary>Seconds from the death to the offer. Nothing reads it: <c>PlayerDeathController</c> has its own.</summary>
    public float ShowScreenDelay = 1.5f;

    public override string GetSettings()
    {
        var settings = base.GetSettings();
        DevLogs.LogWarning($"ReviveScreen\n{settings}");
        return settings;
    }
}
