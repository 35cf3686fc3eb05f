using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A render target with colour and, if the world is drawn into it, depth.</summary>
internal sealed class RenderTarget : IDisposable
{
    /// <summary>A box that comes nearer than so many metres may surround the camera.</summary>
    private const float NearestCorner = 0.1f;

    private readonly uint _buffer = Rlgl.LoadFramebuffer();
    private readonly uint _colorBuffer = Rlgl.LoadFramebuffer();

    public unsafe RenderTarget(int width, int height, bool hasDepth = true)
    {
        Width = width;
        Height = height;
        Color = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(Color, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Color, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Color, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Color, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.FramebufferAttach(_buffer, Color, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(_colorBuffer, Color, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (hasDepth)
        {
            // The library leaves the format to the driver.
            Depth = Rlgl.LoadTextureDepth(1, 1, false);
            Rlgl.EnableTexture(Depth);
            OpenGl.AllocateDepth(width, height, isFloat: true);
            Rlgl.DisableTexture();
            Rlgl.FramebufferAttach(_buffer, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        }

        if (!Rlgl.FramebufferComplete(_buffer))
        {
            throw new InvalidOperationException($"The graphics card can't draw into a texture of {width} x {height}.");
        }
    }

    public int Width { get; }

    public int Height { get; }

    public uint Color { get; }

    /// <summary>0 without one.</summary>
    public uint Depth { get; }

    /// <summary>The target itself if it has the size, else a new one in its place.</summary>
    public static RenderTarget EnsureSize(RenderTarget? target, int width, int height, bool hasDepth = true)
    {
        if (target is not null && target.Width == width && target.Height == height)
        {
            return target;
        }

        target?.Dispose();
        return new RenderTarget(width, height, hasDepth);
    }

    /// <summary>The pixels that a box in the world can cover.</summary>
    public TexelArea PixelsOf(in Bounds box, in Matrix4x4 viewProjection)
    {
        var all = new TexelArea(0, 0, Width, Height);
        var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        for (var corner = 0; corner < 8; corner++)
        {
            var isMax = new Vector3(corner & 1, corner >> 1 & 1, corner >> 2);
            var seen = Vector4.Transform(box.Min + box.Size * isMax, viewProjection);
            if (seen.W < NearestCorner)
            {
                return all;
            }

            var pixel = (new Vector2(seen.X, seen.Y) / seen.W + Vector2.One) * 0.5f * new Vector2(Width, Height);
            min = Vector2.Min(min, pixel);
            max = Vector2.Max(max, pixel);
        }

        return new TexelArea((int)min.X - 1, (int)min.Y - 1, (int)max.X + 2, (int)max.Y + 2).Within(all);
    }

    /// <summary>Binds the target; without its depth attachment, so that depth can be sampled meanwhile.</summary>
    public void Bind(bool withDepth = true)
    {
        Rlgl.EnableFramebuffer(withDepth ? _buffer : _colorBuffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    public void Dispose()
    {
        // The library frees a depth texture together with its framebuffer.
        Rlgl.UnloadFramebuffer(_buffer);
        Rlgl.UnloadFramebuffer(_colorBuffer);
        Rlgl.UnloadTexture(Color);
    }
}
