using System.Numerics;
using Raylib_cs;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>
/// The distances from the sun, around a place of the world. The map's sides run along the world's x and z, as most houses do:
/// the shadows of their roofs then follow rows of texels and have no stairs.
/// </summary>
internal sealed class ShadowMap : IDisposable
{
    private const float Depth = 1400f;

    /// <summary>A sun on the horizon would stretch the map without end.</summary>
    private const float LowestSun = 0.12f;

    private readonly uint _buffer = Rlgl.LoadFramebuffer();
    private readonly float _halfWidth;

    public ShadowMap(float halfWidth, int pixels)
    {
        (_halfWidth, Pixels) = (halfWidth, pixels);
        Texture = Rlgl.LoadTextureDepth(pixels, pixels, false);
        Rlgl.FramebufferAttach(_buffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    public uint Texture { get; }

    /// <summary>The texels along each side.</summary>
    public int Pixels { get; }

    /// <summary>The size of a texel in the world.</summary>
    public float Texel => 2f * _halfWidth / Pixels;

    public Matrix4x4 ViewProjection { get; private set; }

    /// <summary>From the world to the map: x, y and depth from 0 to 1, a little nearer so that no face shades itself.</summary>
    public Matrix4x4 Matrix => ViewProjection * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.49996f);

    /// <summary>What the sun sees around a place: each point slides along the light to the ground, where x and z are read.</summary>
    public static Matrix4x4 See(Vector3 place, Vector3 toSun, float halfWidth, float texel = 0f)
    {
        toSun = Vector3.Normalize(toSun with { Y = MathF.Max(toSun.Y, LowestSun) });
        var slide = toSun / toSun.Y;
        var middle = place - slide * place.Y;
        if (texel > 0f)
        {
            // Whole texels only, so that edges stand still when the map moves on.
            middle = new Vector3(MathF.Round(middle.X / texel) * texel, 0f, MathF.Round(middle.Z / texel) * texel);
        }

        var scale = 1f / halfWidth;
        return new Matrix4x4(
            scale, 0f, -toSun.X / Depth, 0f,
            -slide.X * scale, -slide.Z * scale, -toSun.Y / Depth, 0f,
            0f, scale, -toSun.Z / Depth, 0f,
            -middle.X * scale, -middle.Z * scale, Vector3.Dot(place, toSun) / Depth + 0.6f, 1f);
    }

    public void LookAt(Vector3 place, Vector3 toSun) => ViewProjection = See(place, toSun, _halfWidth, Texel);

    /// <summary>Where a point of the world lies on the map, in pixels.</summary>
    public Vector2 ToPixels(Vector3 world)
    {
        var seen = Vector3.Transform(world, ViewProjection);
        return (new Vector2(seen.X, seen.Y) * 0.5f + new Vector2(0.5f)) * Pixels;
    }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_buffer);
        Rlgl.Viewport(0, 0, Pixels, Pixels);
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(_buffer);
        Rlgl.UnloadTexture(Texture);
    }
}
