namespace Skyline.Engine.Sound;

/// <summary>
/// A recorded or composed sound, one or two channels. It is composed at the first need, which may be on another thread,
/// and then shared by all who play it.
/// </summary>
public sealed class SoundClip(string name, int channels, Func<float[]> compose)
{
    /// <summary>Samples a second of every clip.</summary>
    public const int Rate = 44100;

    private readonly Lazy<float[]> _samples = new(compose);

    public string Name { get; } = name;

    public int Channels { get; } = channels;

    /// <summary>All samples from -1 to 1; with two channels left and right take turns.</summary>
    public float[] Samples => _samples.Value;

    /// <summary>Seconds at normal pitch.</summary>
    public float Length => (float)Samples.Length / Channels / Rate;

    public override string ToString() => Name;

    /// <summary>The clip as a file of the common wave format, 16 bits a sample.</summary>
    public byte[] ToWave()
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
        writer.Write(Rate);
        writer.Write(Rate * Channels * sizeof(short));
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
