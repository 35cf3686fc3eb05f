using System.Globalization;
using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace Skyline.Engine.Desktop;

/// <summary>Asks the system how fast the processor is.</summary>
internal static partial class ProcessorInfo
{
    /// <summary>In megahertz, or 0 if the system doesn't tell.</summary>
    public static int ReadFrequency()
    {
        if (OperatingSystem.IsWindows())
        {
            return Registry.GetValue(@"HKEY_LOCAL_MACHINE\HARDWARE\DESCRIPTION\System\CentralProcessor\0", "~MHz", 0) as int? ?? 0;
        }

        if (OperatingSystem.IsMacOS())
        {
            nint size = sizeof(long);
            return ReadSetting("hw.cpufrequency", out var hertz, ref size, 0, 0) == 0 ? (int)(hertz / 1_000_000) : 0;
        }

        try
        {
            const string Fastest = "/sys/devices/system/cpu/cpu0/cpufreq/cpuinfo_max_freq";
            return File.Exists(Fastest)
                ? int.Parse(File.ReadAllText(Fastest), CultureInfo.InvariantCulture) / 1000
                : File.ReadLines("/proc/cpuinfo").Where(static line => line.StartsWith("cpu MHz", StringComparison.Ordinal))
                    .Select(static line => (int)float.Parse(line.Split(':')[1], CultureInfo.InvariantCulture)).FirstOrDefault();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException)
        {
            return 0;
        }
    }

    [LibraryImport("libc", EntryPoint = "sysctlbyname", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int ReadSetting(string name, out long value, ref nint size, nint newValue, nint newSize);
}
