using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop;

/// <summary>The window's connection to the X server.</summary>
internal static partial class X11Display
{
    /// <summary>Zero on a system without one.</summary>
    public static IntPtr Current => OperatingSystem.IsLinux() ? GetCurrent() : IntPtr.Zero;

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial IntPtr GetCurrent();
}
