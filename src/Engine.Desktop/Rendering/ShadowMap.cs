using Raylib_cs;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A picture of the heights at which the sun's rays are stopped.</summary>
internal sealed class ShadowMap : IDisposable
{
    private readonly uint _buffer = Rlgl.LoadFramebuffer();

    /// <summary>A map that is compared with tells how much light gets to a point; any other tells its heights.</summary>
    public ShadowMap(int width, int height, bool isCompared)
    {
        Texture = Rlgl.LoadTextureDepth(1, 1, false);
        Rlgl.EnableTexture(Texture);
        OpenGl.MakeShortDepth(width, height);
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
        OpenGl.UseNoColors();
        if (!Rlgl.FramebufferComplete(_buffer))
        {
            throw new InvalidOperationException($"The graphics card can't draw shadows into a map of {width} x {height}.");
        }
    }

    public uint Texture { get; }

    /// <summary>Draws into these pixels from now on.</summary>
    public void Begin(TexelArea pixels)
    {
        Rlgl.EnableFramebuffer(_buffer);
        Rlgl.Viewport(pixels.MinX, pixels.MinY, pixels.Width, pixels.Height);
    }

    /// <summary>Lets the sun into these pixels, and draws into them from now on.</summary>
    public void Clear(TexelArea pixels)
    {
        Begin(pixels);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(pixels.MinX, pixels.MinY, pixels.Width, pixels.Height);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableScissorTest();
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(_buffer);
        Rlgl.UnloadTexture(Texture);
    }
}
