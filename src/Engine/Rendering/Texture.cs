using System.Runtime.InteropServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>An RGBA8 image in main memory, top row first.</summary>
public sealed class Texture
{
    private Lazy<byte[]>? _pixels;
    private Func<byte[]>? _paint;

    /// <summary>A texture whose pixels are generated on first access, on whichever thread that happens.</summary>
    public Texture(string name, int width, int height, Func<byte[]> paint)
    {
        Name = name;
        Width = width;
        Height = height;
        _pixels = new Lazy<byte[]>(paint);
        _paint = paint;
    }

    public Texture(string name, int width, int height, byte[]? pixels = null)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        Name = name;
        Width = width;
        Height = height;
        pixels ??= new byte[width * height * 4];
        if (pixels.Length != width * height * 4)
        {
            throw new ArgumentException(
                $"The texture '{name}' of {width} x {height} needs {width * height * 4} bytes, not {pixels.Length}.");
        }

        _pixels = new Lazy<byte[]>(pixels);
    }

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    public byte[] Pixels => _pixels?.Value ?? throw new InvalidOperationException($"The texture '{Name}' lives on the GPU only.");

    /// <summary>Whether the pixels have been generated; accessing them generates them.</summary>
    public bool IsGenerated => _pixels?.IsValueCreated ?? true;

    /// <summary>Needed when the texture is drawn minified.</summary>
    public bool HasMipmaps { get; init; } = true;

    /// <summary>
    /// Keeps the pixels once the GPU has them, which doubles the memory: for a texture that changes or that several windows draw in turn.
    /// </summary>
    public bool IsReadable { get; set; }

    /// <summary>
    /// Whether the pixels can be generated again as fast as a file is read. The GPU's copy is then released once nobody has seen the
    /// texture for minutes.
    /// </summary>
    public bool IsReproducible { get; init; }

    public Color this[int x, int y]
    {
        get
        {
            var at = (y * Width + x) * 4;
            return new Color(Pixels[at] / 255f, Pixels[at + 1] / 255f, Pixels[at + 2] / 255f, Pixels[at + 3] / 255f);
        }
        set
        {
            var at = (y * Width + x) * 4;
            Pixels[at] = ToByte(value.R);
            Pixels[at + 1] = ToByte(value.G);
            Pixels[at + 2] = ToByte(value.B);
            Pixels[at + 3] = ToByte(value.A);
        }
    }

    /// <summary>Generates the pixels now, to avoid a stall on first render.</summary>
    public void Generate() => _ = _pixels?.Value;

    /// <summary>Fills a range of columns in one row.</summary>
    public void FillRow(int row, int from, int to, Color color)
    {
        if (from < to)
        {
            this[from, row] = color;
            var pixels = MemoryMarshal.Cast<byte, uint>(Pixels.AsSpan()).Slice(row * Width + from, to - from);
            pixels.Fill(pixels[0]);
        }
    }

    /// <summary>The rows that have changed since the last upload.</summary>
    public (int First, int End) ChangedRows { get; private set; }

    /// <summary>Call after changing the pixels of some rows directly.</summary>
    public void MarkDirty(int firstRow, int rowCount)
    {
        var (first, end) = ChangedRows;
        ChangedRows = first == end
            ? (firstRow, firstRow + rowCount)
            : (Math.Min(first, firstRow), Math.Max(end, firstRow + rowCount));
    }

    /// <summary>Called by the renderer after an upload.</summary>
    public void MarkUploaded()
    {
        ChangedRows = default;
        _pixels = IsReadable ? _pixels : null;
        _paint = IsReproducible ? _paint : null;
    }

    /// <summary>Makes the texture writable again if only the GPU still has its pixels, whose place new ones take.</summary>
    public void Reopen()
    {
        IsReadable = true;
        _pixels ??= new Lazy<byte[]>(GC.AllocateUninitializedArray<byte>(Width * Height * 4));
    }

    /// <summary>Gives up pixels that nobody has drawn yet, if they can be generated again. Callable on any thread.</summary>
    public void ReleasePixels()
    {
        if (IsReproducible && _pixels is { IsValueCreated: true } pixels && _paint is { } paint)
        {
            Interlocked.CompareExchange(ref _pixels, new Lazy<byte[]>(paint), pixels);
        }
    }

    /// <summary>Called by the renderer when it gives up the GPU's copy of a reproducible texture.</summary>
    public void MarkReleased() =>
        _pixels = new Lazy<byte[]>(_paint ?? throw new InvalidOperationException($"The texture '{Name}' can't be generated again."));

    private static byte ToByte(float value) => (byte)(Math.Clamp(value, 0f, 1f) * 255f + 0.5f);
}
