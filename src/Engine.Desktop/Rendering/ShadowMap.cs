using Raylib_cs;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A depth texture of the heights at which sunlight is blocked.</summary>
internal sealed class ShadowMap : IDisposable
{
    private readonly uint _buffer = Rlgl.LoadFramebuffer();

    /// <summary>With comparison on, sampling gives the light at a point; otherwise the stored depth.</summary>
    public ShadowMap(int width, int height, bool isCompared)
    {
        Texture = Rlgl.LoadTextureDepth(1, 1, false);
        Rlgl.EnableTexture(Texture);
        OpenGl.AllocateDepth(width, height, isFloat: false);
        if (isCompared)
        {
            OpenGl.CompareDepth();
            Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
            Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        }

        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.FramebufferAttach(_buffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.EnableFramebuffer(_buffer);
        OpenGl.DisableColorBuffer();
        if (!Rlgl.FramebufferComplete(_buffer))
        {
            throw new InvalidOperationException($"The graphics card can't draw shadows into a map of {width} x {height}.");
        }
    }

    public uint Texture { get; }

    /// <summary>Binds the map with this viewport.</summary>
    public void Begin(TexelArea pixels)
    {
        Rlgl.EnableFramebuffer(_buffer);
        Rlgl.Viewport(pixels.MinX, pixels.MinY, pixels.Width, pixels.Height);
    }

    /// <summary>Clears this area and binds it.</summary>
    public void Clear(TexelArea pixels)
    {
        Begin(pixels);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(pixels.MinX, pixels.MinY, pixels.Width, pixels.Height);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableScissorTest();
    }

    /// <summary>The library frees a depth texture together with its framebuffer.</summary>
    public void Dispose() => Rlgl.UnloadFramebuffer(_buffer);
}
