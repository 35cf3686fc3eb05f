using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop.Audio;

/// <summary>Suppresses ALSA's console errors on machines without a sound card.</summary>
internal static partial class AlsaErrorSilencer
{
    private const string Alsa = "libasound.so.2";

    public static void Install()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Alsa, out var alsa))
        {
            // The audio thread reports errors, too, so the handler is a native function without effect, not a managed one.
            _ = SetErrorHandler(NativeLibrary.GetExport(alsa, "snd_asoundlib_version"));
        }
    }

    [LibraryImport(Alsa, EntryPoint = "snd_lib_error_set_handler")]
    private static partial int SetErrorHandler(IntPtr handler);
}
