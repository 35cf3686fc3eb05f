using System.Runtime.InteropServices;
using Skyline.Engine.Storage;

namespace Skyline.Engine.Audio;

/// <summary>A mono or stereo clip. Its samples are synthesised lazily, on any thread, and shared.</summary>
/// <param name="name">The clip's name.</param>
/// <param name="channels">1 or 2; stereo samples are interleaved.</param>
/// <param name="compose">Synthesises the samples.</param>
/// <param name="cache">For long clips: keeps the samples on the disk, from where they are played.</param>
public sealed class SoundClip(string name, int channels, Func<float[]> compose, AssetCache? cache = null)
{
    /// <summary>Samples per second.</summary>
    public const int SampleRate = 44100;

    private readonly Lazy<(AssetBytes Bytes, float Peak)> _samples = new(() =>
    {
        if (cache is not null)
        {
            return (cache.OpenOrCreate(name, () => Encode(compose())), 1f);
        }

        var samples = compose();
        return (new AssetBytes(Encode(samples)), samples.Max(MathF.Abs));
    });

    public string Name { get; } = name;

    public int Channels { get; } = channels;

    /// <summary>Seconds at normal pitch.</summary>
    public float Length => (float)SampleCount / Channels / SampleRate;

    /// <summary>The loudest sample, from 0 to 1; 1 for a clip on the disk, which isn't read for that.</summary>
    internal float Peak => _samples.Value.Peak;

    private int SampleCount => _samples.Value.Bytes.Length / sizeof(short);

    public override string ToString() => Name;

    /// <summary>Synthesises the samples now, so that the first play never stalls a frame.</summary>
    public void Generate() => _ = _samples.Value;

    /// <summary>Copies 16-bit samples from a position on, beginning again after the last one.</summary>
    /// <returns>The position after them.</returns>
    public int Read(int position, Span<short> into)
    {
        while (!into.IsEmpty)
        {
            var count = Math.Min(into.Length, SampleCount - position);
            _samples.Value.Bytes.Read(position * sizeof(short), MemoryMarshal.AsBytes(into[..count]));
            position = (position + count) % SampleCount;
            into = into[count..];
        }

        return position;
    }

    /// <summary>Copies all samples.</summary>
    public short[] ToArray()
    {
        var samples = new short[SampleCount];
        Read(0, samples);
        return samples;
    }

    private static byte[] Encode(float[] samples)
    {
        var bytes = new byte[samples.Length * sizeof(short)];
        var shorts = MemoryMarshal.Cast<byte, short>(bytes.AsSpan());
        for (var i = 0; i < shorts.Length; i++)
        {
            shorts[i] = (short)MathF.Round(Math.Clamp(samples[i], -1f, 1f) * short.MaxValue);
        }

        return bytes;
    }
}
