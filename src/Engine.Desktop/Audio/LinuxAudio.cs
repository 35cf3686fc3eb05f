using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop.Audio;

/// <summary>
/// Tells whether Linux can play sound. The library could, too, but each time that it can't it leaks a connection to the sound server, which
/// soon accepts no more.
/// </summary>
internal static partial class LinuxAudio
{
    private const string Alsa = "libasound.so.2";
    private const string Pulse = "libpulse-simple.so.0";

    private const int AlsaPlayback = 0;
    private const int WithoutWaiting = 1;
    private const int PulsePlayback = 1;

    /// <summary>In PulseAudio's layout.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct SampleFormat
    {
        private const int Signed16Bits = 3;

        private readonly int _kind;
        private readonly uint _rate;
        private readonly byte _channels;

        public SampleFormat()
        {
            _kind = Signed16Bits;
            _rate = 44100;
            _channels = 2;
        }
    }

    public static bool IsThere() => HasServer() ? CanPlayOnServer() : CanPlayOnCard();

    /// <summary>PulseAudio, or PipeWire in its place. Asking one that doesn't run might start it.</summary>
    private static bool HasServer() =>
        NativeLibrary.TryLoad(Pulse, out _)
        && (Environment.GetEnvironmentVariable("PULSE_SERVER") is { Length: > 0 }
            || (Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is { } folder && File.Exists(Path.Combine(folder, "pulse", "native"))));

    private static bool CanPlayOnServer()
    {
        var stream = OpenStream(null, "Skyline Squad", PulsePlayback, null, "Test", new SampleFormat(), 0, 0, out _);
        if (stream != 0)
        {
            CloseStream(stream);
        }

        return stream != 0;
    }

    private static bool CanPlayOnCard()
    {
        if (!NativeLibrary.TryLoad(Alsa, out _))
        {
            return false;
        }

        // Else only the cards that were there at first are known.
        _ = ForgetConfiguration();
        if (OpenCard(out var card, "default", AlsaPlayback, WithoutWaiting) < 0)
        {
            return false;
        }

        _ = CloseCard(card);
        return true;
    }

    [LibraryImport(Pulse, EntryPoint = "pa_simple_new", StringMarshalling = StringMarshalling.Utf8)]
    private static partial IntPtr OpenStream(
        string? server, string program, int direction, string? device, string stream, in SampleFormat format, IntPtr channels, IntPtr buffer,
        out int error);

    [LibraryImport(Pulse, EntryPoint = "pa_simple_free")]
    private static partial void CloseStream(IntPtr stream);

    [LibraryImport(Alsa, EntryPoint = "snd_config_update_free_global")]
    private static partial int ForgetConfiguration();

    [LibraryImport(Alsa, EntryPoint = "snd_pcm_open", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int OpenCard(out IntPtr card, string name, int direction, int mode);

    [LibraryImport(Alsa, EntryPoint = "snd_pcm_close")]
    private static partial int CloseCard(IntPtr card);
}
