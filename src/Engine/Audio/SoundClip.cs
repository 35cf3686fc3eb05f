using System.Runtime.InteropServices;
using Skyline.Engine.Storage;

namespace Skyline.Engine.Audio;

/// <summary>A mono or stereo clip. Its samples are synthesised lazily, on any thread, and shared.</summary>
/// <param name="name">The clip's name.</param>
/// <param name="channels">1 or 2; stereo samples are interleaved.</param>
/// <param name="parts">Synthesise the samples. A long clip has several, of one length, and begins when the first is made.</param>
/// <param name="cache">For long clips: keeps the samples on the disk, from where they are played.</param>
public sealed class SoundClip(string name, int channels, IReadOnlyList<Func<float[]>> parts, AssetCache? cache = null)
{
    /// <summary>Samples per second.</summary>
    public const int SampleRate = 44100;

    private readonly Lazy<(AssetBytes Bytes, float Peak)>[] _parts =
    [
        .. parts.Select((compose, index) => new Lazy<(AssetBytes, float)>(() =>
        {
            if (cache is not null)
            {
                return (cache.OpenOrCreate(index == 0 ? name : $"{name} {index + 1}", () => Encode(compose())), 1f);
            }

            var samples = compose();
            return (new AssetBytes(Encode(samples)), samples.Max(MathF.Abs));
        })),
    ];

    public SoundClip(string name, int channels, Func<float[]> compose)
        : this(name, channels, [compose])
    {
    }

    public string Name { get; } = name;

    public int Channels { get; } = channels;

    /// <summary>Seconds at normal pitch.</summary>
    public float Length => (float)(_parts.Length * PartLength) / Channels / SampleRate;

    /// <summary>The loudest sample of its first part, from 0 to 1; 1 for a clip on the disk, which isn't read for that.</summary>
    internal float Peak => _parts[0].Value.Peak;

    private int PartLength => _parts[0].Value.Bytes.Length / sizeof(short);

    public override string ToString() => Name;

    /// <summary>Synthesises the samples now, so that the first play never stalls a frame.</summary>
    public void Generate()
    {
        foreach (var part in _parts)
        {
            _ = part.Value;
        }
    }

    /// <summary>
    /// Copies 16-bit samples from a position on, beginning again after the last one. Instead of waiting for a part that isn't made yet, the
    /// one before it is repeated.
    /// </summary>
    /// <returns>The position after them.</returns>
    public int Read(int position, Span<short> into)
    {
        while (!into.IsEmpty)
        {
            var (part, start) = Math.DivRem(position, PartLength);
            var count = Math.Min(into.Length, PartLength - start);
            _parts[part].Value.Bytes.Read(start * sizeof(short), MemoryMarshal.AsBytes(into[..count]));
            into = into[count..];
            position += count;
            if (start + count == PartLength)
            {
                var next = (part + 1) % _parts.Length;
                position = (_parts[next].IsValueCreated ? next : part) * PartLength;
            }
        }

        return position;
    }

    /// <summary>Copies all samples.</summary>
    public short[] ToArray()
    {
        var samples = new short[_parts.Length * PartLength];
        for (var i = 0; i < _parts.Length; i++)
        {
            _parts[i].Value.Bytes.Read(0, MemoryMarshal.AsBytes(samples.AsSpan(i * PartLength, PartLength)));
        }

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
