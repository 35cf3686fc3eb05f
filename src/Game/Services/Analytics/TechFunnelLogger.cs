using System.Globalization;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Running;

namespace Skyline.Services.Analytics;

/// <summary>Writes the steps of a start with their time and the free memory, to find where starts get lost.</summary>
public static class TechFunnelLogger
{
    private const int BytesPerMegabyte = 1024 * 1024;

    private static readonly HashSet<string> Written = [];

    public static bool IsEnabled { get; set; }

    public static void WriteEvent(string eventName)
    {
        if (!IsEnabled)
        {
            return;
        }

        var milliseconds = (int)Math.Round(Runtime.Current.Clock.RealTime * 1000);
        var memory = GC.GetGCMemoryInfo();
        var freeMegabytes = (memory.TotalAvailableMemoryBytes - memory.MemoryLoadBytes) / BytesPerMegabyte;
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"[TechFunnelLogger]: TF.{eventName}=({milliseconds}, {freeMegabytes})"));
    }

    /// <summary>Writes a step only the first time it comes.</summary>
    public static void WriteEventOnes(string eventName)
    {
        if (IsEnabled && Written.Add(eventName))
        {
            WriteEvent(eventName);
        }
    }
}
