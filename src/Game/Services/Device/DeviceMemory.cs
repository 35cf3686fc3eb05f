namespace Skyline.Services.Device;

/// <summary>The computer's memory in whole megabytes.</summary>
public static class DeviceMemory
{
    private const int BytesPerMegabyte = 1024 * 1024;

    /// <summary>As of the last memory measurement.</summary>
    public static int GetDeviceAvailableMemoryMb()
    {
        if (GC.CollectionCount(0) == 0)
        {
            // Nothing has been measured yet, and all memory would seem free.
            GC.Collect(0);
        }

        var memory = GC.GetGCMemoryInfo();
        return InMegabytes(memory.TotalAvailableMemoryBytes - memory.MemoryLoadBytes);
    }

    public static int GetDeviceTotalMemoryMb() => InMegabytes(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes);

    private static int InMegabytes(long bytes) => (int)(bytes / BytesPerMegabyte);
}
