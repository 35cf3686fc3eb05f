namespace Skyline.Engine.Audio;

/// <summary>A mono or stereo clip. Its samples are synthesised lazily, on any thread, and shared.</summary>
public sealed class SoundClip(string name, int channels, Func<float[]> compose)
{
    /// <summary>Samples per second.</summary>
    public const int SampleRate = 44100;

    private readonly Lazy<float[]> _samples = new(compose);

    public string Name { get; } = name;

    public int Channels { get; } = channels;

    /// <summary>Samples in -1..1; stereo is interleaved.</summary>
    public float[] Samples => _samples.Value;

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
        foreach (var sample in samples)
        {
            writer.Write((short)MathF.Round(Math.Clamp(sample, -1f, 1f) * short.MaxValue));
        }

        return stream.ToArray();
    }
}
