using System.Runtime.InteropServices;

namespace Skyline.Engine.Audio;

/// <summary>A mono or stereo clip. Its samples are synthesised lazily, on any thread, and shared.</summary>
public sealed class SoundClip(string name, int channels, Func<float[]> compose)
{
    /// <summary>Samples per second.</summary>
    public const int SampleRate = 44100;

    private readonly Lazy<short[]> _samples = new(
        () => Array.ConvertAll(compose(), static sample => (short)MathF.Round(Math.Clamp(sample, -1f, 1f) * short.MaxValue)));

    public string Name { get; } = name;

    public int Channels { get; } = channels;

    /// <summary>16-bit samples; stereo is interleaved.</summary>
    public short[] Samples => _samples.Value;

    /// <summary>Seconds at normal pitch.</summary>
    public float Length => (float)Samples.Length / Channels / SampleRate;

    public override string ToString() => Name;

    /// <summary>Encodes the clip as a 16-bit WAV file.</summary>
    public byte[] ToWav()
    {
        const int HeaderLength = 44;
        var samples = Samples;
        using var stream = new MemoryStream(HeaderLength + samples.Length * sizeof(short));
        using var writer = new BinaryWriter(stream);
        writer.Write("RIFF"u8);
        writer.Write(HeaderLength - 8 + samples.Length * sizeof(short));
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)Channels);
        writer.Write(SampleRate);
        writer.Write(SampleRate * Channels * sizeof(short));
        writer.Write((short)(Channels * sizeof(short)));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples.Length * sizeof(short));
        writer.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
        return stream.GetBuffer();
    }
}
