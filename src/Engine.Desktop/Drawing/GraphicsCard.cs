using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Tells whether a graphics card draws the open window, or the processor in its place.</summary>
internal static class GraphicsCard
{
    private const uint RendererName = 0x1F01;

    private static readonly string[] Substitutes = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Basic Render"];

    private static string Library => OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";

    public static unsafe bool IsThere()
    {
        if (!NativeLibrary.TryLoad(Library, out var library) || !NativeLibrary.TryGetExport(library, "glGetString", out var getString))
        {
            return true;
        }

        var renderer = Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, IntPtr>)getString)(RendererName)) ?? "";
        return !Array.Exists(Substitutes, name => renderer.Contains(name, StringComparison.OrdinalIgnoreCase));
    }
}
