using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop.Sound;

/// <summary>Keeps Linux's sound library from filling the console where there is no sound card, which is no error here.</summary>
internal static unsafe partial class QuietAlsa
{
    public static void Hush()
    {
        if (!OperatingSystem.IsLinux())
        {
            return;
        }

        try
        {
            _ = SetErrorHandler(&Ignore);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Without that library there is nobody to hush.
        }
    }

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static partial int SetErrorHandler(delegate* unmanaged[Cdecl]<sbyte*, int, sbyte*, int, sbyte*, void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(sbyte* file, int line, sbyte* function, int error, sbyte* text)
    {
    }
}
