using Skyline.Engine.Core.Diagnostics;

namespace Skyline.App.Diagnostics;

/// <summary>Lets a build decide how much it logs.</summary>
public static class DebugConfigurationsUtility
{
    /// <summary>Applies a build's configurations, if it has any, before its first scene loads.</summary>
    public static void LoadConfig(DebugConfigurations? configurations)
    {
        if (configurations is not null)
        {
            SetLogType(configurations.AllowedLogType);
        }
    }

    public static void SetLogType(LogLevel allowedLogType) => Log.Threshold = allowedLogType;
}
