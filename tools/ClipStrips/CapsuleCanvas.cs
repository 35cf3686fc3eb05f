using System.Buffers.Binary;
using System.IO.Compression;
using System.Numerics;

namespace Skyline.ClipStrips;

/// <summary>Software-renders shaded spheres and tapered capsules and saves them as PNG.</summary>
internal sealed class CapsuleCanvas(int width, int height, float pixelsPerMetre)
{
    private static readonly Vector3 Light = Vector3.Normalize(new Vector3(-0.5f, 0.8f, -0.6f));

    private readonly byte[] _pixels = [.. Enumerable.Repeat((byte)228, width * height * 3)];
    private readonly float[] _depths = [.. Enumerable.Repeat(float.MaxValue, width * height)];

    /// <summary>Coordinates are metres from the origin pixel: x right, y up, z into the image.</summary>
    public void Capsule(Vector2 origin, Vector3 from, Vector3 to, float fromRadius, float toRadius, Vector3 color)
    {
        var balls = 2 + (int)(Vector3.Distance(from, to) / MathF.Max(0.008f, MathF.Min(fromRadius, toRadius) * 0.25f));
        for (var i = 0; i <= balls; i++)
        {
            var part = i / (float)balls;
            Ball(origin, Vector3.Lerp(from, to, part), fromRadius + (toRadius - fromRadius) * part, color);
        }
    }

    public void Line(int y, byte shade)
    {
        if (y >= 0 && y < height)
        {
            _pixels.AsSpan(y * width * 3, width * 3).Fill(shade);
        }
    }

    public void Save(string path)
    {
        using var file = File.Create(path);
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), height);
        header[8] = 8;
        header[9] = 2;
        Chunk(file, "IHDR"u8, header);

        var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
        {
            for (var y = 0; y < height; y++)
            {
                zip.WriteByte(0);
                zip.Write(_pixels.AsSpan(y * width * 3, width * 3));
            }
        }

        Chunk(file, "IDAT"u8, packed.ToArray());
        Chunk(file, "IEND"u8, []);
    }

    private static void Chunk(Stream file, ReadOnlySpan<byte> type, byte[] data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        byte[] body = [.. type, .. data];
        file.Write(body);
        BinaryPrimitives.WriteUInt32BigEndian(number, Checksum(body));
        file.Write(number);
    }

    private static uint Checksum(byte[] data)
    {
        var sum = uint.MaxValue;
        foreach (var value in data)
        {
            sum ^= value;
            for (var bit = 0; bit < 8; bit++)
            {
                sum = (sum & 1) != 0 ? 0xEDB88320u ^ (sum >> 1) : sum >> 1;
            }
        }

        return ~sum;
    }

    private void Ball(Vector2 origin, Vector3 center, float radius, Vector3 color)
    {
        var x0 = origin.X + center.X * pixelsPerMetre;
        var y0 = origin.Y - center.Y * pixelsPerMetre;
        var size = radius * pixelsPerMetre;
        for (var y = Math.Max(0, (int)(y0 - size)); y <= Math.Min(height - 1, (int)(y0 + size) + 1); y++)
        {
            for (var x = Math.Max(0, (int)(x0 - size)); x <= Math.Min(width - 1, (int)(x0 + size) + 1); x++)
            {
                var aside = new Vector2((x - x0) / size, (y0 - y) / size);
                var rest = 1f - aside.LengthSquared();
                if (rest > 0f)
                {
                    Dot(x, y, new Vector3(aside, -MathF.Sqrt(rest)), center.Z, radius, color);
                }
            }
        }
    }

    private void Dot(int x, int y, Vector3 normal, float centerDepth, float radius, Vector3 color)
    {
        var index = y * width + x;
        var depth = centerDepth + normal.Z * radius;
        if (depth >= _depths[index])
        {
            return;
        }

        _depths[index] = depth;
        var edge = normal.Z > -0.35f ? 0.45f : 1f;
        var shade = (0.55f + 0.45f * MathF.Max(0f, Vector3.Dot(normal, Light))) * edge;
        for (var i = 0; i < 3; i++)
        {
            _pixels[index * 3 + i] = (byte)(Math.Clamp(color[i] * shade, 0f, 1f) * 255f);
        }
    }
}
