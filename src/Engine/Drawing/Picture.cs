using System.Runtime.InteropServices;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing;

/// <summary>An image in memory, four bytes a pixel (red, green, blue, opacity), rows from the top.</summary>
public sealed class Picture
{
    private readonly Lazy<byte[]> _pixels;

    /// <summary>An image that is painted when it is first looked at, by whichever thread that is.</summary>
    public Picture(string name, int width, int height, Func<byte[]> paint)
    {
        (Name, Width, Height, _pixels) = (name, width, height, new Lazy<byte[]>(paint));
    }

    public Picture(string name, int width, int height, byte[]? pixels = null)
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
                $"The picture '{name}' of {width} x {height} needs {width * height * 4} bytes, not {pixels.Length}.");
        }

        _pixels = new Lazy<byte[]>(pixels);
    }

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    public byte[] Pixels => _pixels.Value;

    /// <summary>Whether the pixels exist already; asking for them paints them.</summary>
    public bool IsPainted => _pixels.IsValueCreated;

    /// <summary>Whether it is drawn in smaller sizes too, and needs smoothed copies for that.</summary>
    public bool IsScaled { get; init; } = true;

    /// <summary>Grows with every change, so that the window side knows when to hand the pixels over again.</summary>
    public int Version { get; private set; }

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

    /// <summary>Gives the same colour to the pixels of a row from one column up to another.</summary>
    public void FillRow(int row, int from, int to, Color color)
    {
        if (from < to)
        {
            this[from, row] = color;
            var pixels = MemoryMarshal.Cast<byte, uint>(Pixels.AsSpan()).Slice(row * Width + from, to - from);
            pixels.Fill(pixels[0]);
        }
    }

    /// <summary>Says that the pixels were changed.</summary>
    public void Touch() => Version++;

    private static byte ToByte(float value) => (byte)(Math.Clamp(value, 0f, 1f) * 255f + 0.5f);
}
