using System.Runtime.InteropServices;
using System.Text;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The few OpenGL calls that the library does not wrap; its fields are of version 1.1, which even Windows exports.</summary>
internal static unsafe class OpenGl
{
    private const uint None = 0;
    private const uint Renderer = 0x1F01;
    private const uint LessOrEqual = 0x0203;
    private const uint GreaterOrEqual = 0x0206;
    private const uint Always = 0x0207;
    private const uint Texture2D = 0x0DE1;
    private const uint Depth = 0x1902;
    private const uint Depth16 = 0x81A5;
    private const uint Depth32Float = 0x8CAC;
    private const uint Float = 0x1406;
    private const uint CompareMode = 0x884C;
    private const uint CompareToTexture = 0x884E;

    private const uint LowerLeft = 0x8CA1;
    private const uint ClipDepthMode = 0x935D;
    private const uint FromMinusOne = 0x935E;
    private const uint FromZero = 0x935F;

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
    private static readonly IntPtr GlClearDepth = NativeLibrary.GetExport(Library, "glClearDepth");
    private static readonly IntPtr GlDrawBuffer = NativeLibrary.GetExport(Library, "glDrawBuffer");
    private static readonly IntPtr GlReadBuffer = NativeLibrary.GetExport(Library, "glReadBuffer");
    private static readonly IntPtr GlTexImage2D = NativeLibrary.GetExport(Library, "glTexImage2D");
    private static readonly IntPtr GlTexParameteri = NativeLibrary.GetExport(Library, "glTexParameteri");
    private static readonly IntPtr GlClipControl = FindClipControl();

    /// <summary>
    /// Whether depth in clip space can begin at 0. Where it begins at -1, as on macOS, a reversed depth fills only the coarser half of the
    /// buffer.
    /// </summary>
    public static bool ClipsFromZero => GlClipControl != 0;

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

    /// <summary>Finds a function of any version; zero if the driver lacks it. Only a window's driver can tell.</summary>
    public static IntPtr Find(string name)
    {
        if (OperatingSystem.IsMacOS())
        {
            return NativeLibrary.TryGetExport(Library, name, out var exported) ? exported : 0;
        }

        var find = NativeLibrary.GetExport(Library, OperatingSystem.IsWindows() ? "wglGetProcAddress" : "glXGetProcAddress");
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
        {
            // Some drivers return a small number for a name that they don't know.
            return ((delegate* unmanaged<byte*, IntPtr>)find)(text) is var found and (< -1 or > 3) ? found : 0;
        }
    }

    public static void Flush() => ((delegate* unmanaged<void>)GlFlush)();

    public static void Finish() => ((delegate* unmanaged<void>)GlFinish)();

    /// <summary>Switches the depth test between "always" and "less or equal".</summary>
    public static void OverwriteDepth(bool isOn) => ((delegate* unmanaged<uint, void>)GlDepthFunc)(isOn ? Always : LessOrEqual);

    /// <summary>Switches between a depth that grows with the distance and one that falls from 1 to 0, as a camera's projection gives it.</summary>
    public static void ReverseDepth(bool isOn)
    {
        if (ClipsFromZero)
        {
            ((delegate* unmanaged<uint, uint, void>)GlClipControl)(LowerLeft, isOn ? FromZero : FromMinusOne);
        }

        ((delegate* unmanaged<uint, void>)GlDepthFunc)(isOn ? GreaterOrEqual : LessOrEqual);
        ((delegate* unmanaged<double, void>)GlClearDepth)(isOn ? 0d : 1d);
    }

    /// <summary>Marks the bound framebuffer as depth-only; strict drivers otherwise report it as incomplete.</summary>
    public static void DisableColorBuffer()
    {
        ((delegate* unmanaged<uint, void>)GlDrawBuffer)(None);
        ((delegate* unmanaged<uint, void>)GlReadBuffer)(None);
    }

    /// <summary>Makes the bound texture a depth texture, with 32-bit floats or with 16-bit integers.</summary>
    public static void AllocateDepth(int width, int height, bool isFloat) =>
        ((delegate* unmanaged<uint, int, uint, int, int, int, uint, uint, void*, void>)GlTexImage2D)(
            Texture2D, 0, isFloat ? Depth32Float : Depth16, width, height, 0, Depth, Float, null);

    /// <summary>Turns on depth comparison for the bound texture.</summary>
    public static void CompareDepth() =>
        ((delegate* unmanaged<uint, uint, uint, void>)GlTexParameteri)(Texture2D, CompareMode, CompareToTexture);

    /// <summary>
    /// Version 4.5 has it, and most drivers of earlier ones. Others return an address that does nothing, so it is tried out.
    /// </summary>
    private static IntPtr FindClipControl()
    {
        var found = Find("glClipControl");
        if (found == 0)
        {
            return 0;
        }

        int mode;
        ((delegate* unmanaged<uint, uint, void>)found)(LowerLeft, FromZero);
        ((delegate* unmanaged<uint, int*, void>)GlGetIntegerv)(ClipDepthMode, &mode);
        ((delegate* unmanaged<uint, uint, void>)found)(LowerLeft, FromMinusOne);
        ((delegate* unmanaged<uint>)GlGetError)();
        return mode == FromZero ? found : 0;
    }
}
