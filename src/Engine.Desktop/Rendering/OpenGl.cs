using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The few OpenGL calls that the library does not wrap; all are of version 1.1, which even Windows exports.</summary>
internal static unsafe class OpenGl
{
    private const uint None = 0;
    private const uint Renderer = 0x1F01;
    private const uint LessOrEqual = 0x0203;
    private const uint Always = 0x0207;
    private const uint Texture2D = 0x0DE1;
    private const uint Depth = 0x1902;
    private const uint Depth16 = 0x81A5;
    private const uint UnsignedShort = 0x1403;
    private const uint CompareMode = 0x884C;
    private const uint CompareToTexture = 0x884E;

    private const uint TotalMemory = 0x9047;
    private const uint FreeTextureMemory = 0x87FC;

    private static readonly IntPtr Library = NativeLibrary.Load(OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1");

    private static readonly IntPtr GlGetString = NativeLibrary.GetExport(Library, "glGetString");
    private static readonly IntPtr GlGetIntegerv = NativeLibrary.GetExport(Library, "glGetIntegerv");
    private static readonly IntPtr GlGetError = NativeLibrary.GetExport(Library, "glGetError");
    private static readonly IntPtr GlFlush = NativeLibrary.GetExport(Library, "glFlush");
    private static readonly IntPtr GlFinish = NativeLibrary.GetExport(Library, "glFinish");
    private static readonly IntPtr GlDepthFunc = NativeLibrary.GetExport(Library, "glDepthFunc");
    private static readonly IntPtr GlDrawBuffer = NativeLibrary.GetExport(Library, "glDrawBuffer");
    private static readonly IntPtr GlReadBuffer = NativeLibrary.GetExport(Library, "glReadBuffer");
    private static readonly IntPtr GlTexImage2D = NativeLibrary.GetExport(Library, "glTexImage2D");
    private static readonly IntPtr GlTexParameteri = NativeLibrary.GetExport(Library, "glTexParameteri");

    public static string RendererName => Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, IntPtr>)GlGetString)(Renderer)) ?? "";

    /// <summary>The GPU's memory in megabytes, as the drivers of two vendors tell it; 0 with any other.</summary>
    public static int ReadMemory()
    {
        var kilobytes = stackalloc int[4];
        ((delegate* unmanaged<uint, int*, void>)GlGetIntegerv)(TotalMemory, kilobytes);
        if (kilobytes[0] == 0)
        {
            ((delegate* unmanaged<uint, int*, void>)GlGetIntegerv)(FreeTextureMemory, kilobytes);
        }

        // A name that the driver doesn't know changes nothing but the error flag.
        ((delegate* unmanaged<uint>)GlGetError)();
        return kilobytes[0] / 1024;
    }

    public static void Flush() => ((delegate* unmanaged<void>)GlFlush)();

    public static void Finish() => ((delegate* unmanaged<void>)GlFinish)();

    /// <summary>Switches the depth test between "always" and "less or equal".</summary>
    public static void OverwriteDepth(bool isOn) => ((delegate* unmanaged<uint, void>)GlDepthFunc)(isOn ? Always : LessOrEqual);

    /// <summary>Marks the bound framebuffer as depth-only; strict drivers otherwise report it as incomplete.</summary>
    public static void DisableColorBuffer()
    {
        ((delegate* unmanaged<uint, void>)GlDrawBuffer)(None);
        ((delegate* unmanaged<uint, void>)GlReadBuffer)(None);
    }

    /// <summary>Makes the bound texture a 16-bit depth texture.</summary>
    public static void AllocateDepth16(int width, int height) =>
        ((delegate* unmanaged<uint, int, uint, int, int, int, uint, uint, void*, void>)GlTexImage2D)(
            Texture2D, 0, Depth16, width, height, 0, Depth, UnsignedShort, null);

    /// <summary>Turns on depth comparison for the bound texture.</summary>
    public static void CompareDepth() =>
        ((delegate* unmanaged<uint, uint, uint, void>)GlTexParameteri)(Texture2D, CompareMode, CompareToTexture);
}
