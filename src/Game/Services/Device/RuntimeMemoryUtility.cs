namespace Skyline.Services.Device;

/// <summary>The memory that the running game holds, in whole megabytes.</summary>
public static class RuntimeMemoryUtility
{
    private const int BytesPerMegabyte = 1024 * 1024;

    public static int GetManagedRuntimeTotalMemoryMb() => (int)(GC.GetGCMemoryInfo().TotalCommittedBytes / BytesPerMegabyte);

    public static int GetManagedRuntimeFreeMemoryMb() =>
        GetManagedRuntimeTotalMemoryMb() - (int)(GC.GetTotalMemory(forceFullCollection: false) / BytesPerMegabyte);
}
